import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldStatsQuery,
  GetFieldStatsQueryVariables,
} from "@/collection/graphql/generated";

/** The least that counts fields and acres. */
export const getFieldStats: TypedDocumentNode<GetFieldStatsQuery, GetFieldStatsQueryVariables> =
  gql`
  query getFieldStats {
    fields: getFields {
      ...FieldStatsFragment
    }
  }
`;
