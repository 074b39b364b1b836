/*
 * Deletes one crop and answers only ok, so the caller has to correct the cache itself.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteFieldCropMutation,
  DeleteFieldCropMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_FIELD_CROP: TypedDocumentNode<
  DeleteFieldCropMutation,
  DeleteFieldCropMutationVariables
> = gql`
  mutation deleteFieldCrop($cropId: Int!) {
    deleteFieldCrop(cropId: $cropId) {
      ok
    }
  }
`;
