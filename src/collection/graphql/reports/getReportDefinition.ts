/*
 * Asks for one report's definition by REST: the field's own `id` argument fills the path, so id 7
 * reads `definitions/7`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetReportDefinitionQuery,
  GetReportDefinitionQueryVariables,
} from "@/collection/graphql/generated";

export const getReportDefinition: TypedDocumentNode<
  GetReportDefinitionQuery,
  GetReportDefinitionQueryVariables
> = gql`
  query getReportDefinition($id: ID!) {
    definition: reportDefinition(id: $id)
      @rest(path: "/planner/reports/definitions/{args.id}")
  }
`;
