/*
 * Creates one crop; the input variable is passed as the crop argument, and the created crop is
 * answered under the alias fieldCrop.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  createFieldCropMutation,
  createFieldCropMutationVariables,
} from "@/collection/graphql/generated";

export const createFieldCrop: TypedDocumentNode<
  createFieldCropMutation,
  createFieldCropMutationVariables
> = gql`
  mutation createFieldCrop($input: CreateFieldCropInput!) {
    createFieldCrop(crop: $input) {
      fieldCrop: crop {
        ...FieldCrop
      }
      ok
    }
  }
`;
