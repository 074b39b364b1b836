/*
 * Query for a single field in its FieldDetail selection, under the same alias that getBasicField
 * uses.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetFieldQuery, GetFieldQueryVariables } from "@/collection/graphql/generated";

export const GET_FIELD: TypedDocumentNode<GetFieldQuery, GetFieldQueryVariables> = gql`
  query getField($fieldId: Int!) {
    field: getField(fieldId: $fieldId) {
      ...FieldDetail
    }
  }
`;
