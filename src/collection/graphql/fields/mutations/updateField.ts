/*
 * Updates a field and reads back its details. GraphQL merges both selections of `crops`, so each
 * crop carries the values of `FieldDetail` and of `CropYield`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateFieldMutation,
  UpdateFieldMutationVariables,
} from "@/collection/graphql/generated";

export const UPDATE_FIELD: TypedDocumentNode<UpdateFieldMutation, UpdateFieldMutationVariables> =
  gql`
  mutation updateField($field: UpdateFieldInput!) {
    updateField(field: $field) {
      ok
      field {
        ...FieldDetail
        crops {
          ...CropYield
        }
      }
    }
  }
`;
