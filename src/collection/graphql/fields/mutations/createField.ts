/*
 * Creates a field and asks for its `BasicField` values in return. The fragment is spread by name,
 * so its definition must accompany the operation.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateFieldMutation,
  CreateFieldMutationVariables,
} from "@/collection/graphql/generated";

export const CREATE_FIELD: TypedDocumentNode<CreateFieldMutation, CreateFieldMutationVariables> =
  gql`
  mutation createField($field: CreateFieldInput!) {
    createField(field: $field) {
      ok
      field {
        ...BasicField
      }
    }
  }
`;
