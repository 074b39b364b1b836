import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldStatsQuery,
  GetFieldStatsQueryVariables,
} from "@/collection/graphql/generated";

/** Selects no more than it takes to count fields and acres. */
export const getFieldStats: TypedDocumentNode<GetFieldStatsQuery, GetFieldStatsQueryVariables> =
  gql`
  query getFieldStats {
    fields: getFields {
      ...FieldStatsFragment
    }
  }
`;
