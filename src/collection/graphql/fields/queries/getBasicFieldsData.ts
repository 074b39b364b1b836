/*
 * Query for the list of fields; the useFieldAccess test makes it fail by its operation name, so a
 * rename has to reach there.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetBasicFieldsDataQuery,
  GetBasicFieldsDataQueryVariables,
} from "@/collection/graphql/generated";

export const getBasicFieldsData: TypedDocumentNode<
  GetBasicFieldsDataQuery,
  GetBasicFieldsDataQueryVariables
> = gql`
  query getBasicFieldsData {
    fields: getFields {
      ...BasicField
    }
  }
`;
