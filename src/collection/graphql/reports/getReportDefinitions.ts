/*
 * Asks for the list of report definitions by REST, without variables; the answer stands under the
 * alias `definitions`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetReportDefinitionsQuery,
  GetReportDefinitionsQueryVariables,
} from "@/collection/graphql/generated";

export const getReportDefinitions: TypedDocumentNode<
  GetReportDefinitionsQuery,
  GetReportDefinitionsQueryVariables
> = gql`
  query getReportDefinitions {
    definitions: reportDefinitions @rest(path: "/planner/reports/definitions")
  }
`;
