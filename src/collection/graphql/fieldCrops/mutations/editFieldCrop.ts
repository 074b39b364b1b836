/*
 * Changes a crop and asks for its yield figures too, so that those in the cache follow an edit of
 * the acres.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditFieldCropMutation,
  EditFieldCropMutationVariables,
} from "@/collection/graphql/generated";

export const EDIT_FIELD_CROP: TypedDocumentNode<
  EditFieldCropMutation,
  EditFieldCropMutationVariables
> = gql`
  mutation editFieldCrop($crop: UpdateFieldCropInput!) {
    updateFieldCrop(crop: $crop) {
      ok
      crop {
        ...FieldCrop
        ...CropYield
      }
    }
  }
`;
