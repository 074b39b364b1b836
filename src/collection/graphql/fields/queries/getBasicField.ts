/*
 * Query for a single field by id; the document only names the BasicField fragment, so the client
 * running it must supply the definition.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetBasicFieldQuery,
  GetBasicFieldQueryVariables,
} from "@/collection/graphql/generated";

export const getBasicField: TypedDocumentNode<GetBasicFieldQuery, GetBasicFieldQueryVariables> =
  gql`
  query getBasicField($fieldId: Int!) {
    field: getField(fieldId: $fieldId) {
      ...BasicField
    }
  }
`;
