/*
 * Deletes several fields in one request. The answer holds only `ok`, so `deleteFields` names the
 * queries to read again.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteFieldsMutation,
  DeleteFieldsMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_FIELDS: TypedDocumentNode<DeleteFieldsMutation, DeleteFieldsMutationVariables> =
  gql`
  mutation DeleteFields($fieldIds: [Int]!) {
    deleteFields(fieldIds: $fieldIds) {
      ok
    }
  }
`;
