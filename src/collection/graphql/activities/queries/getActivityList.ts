/*
 * Fetches activities in the shape of the lists, narrowed by crop year, fields, crops or products.
 * All four variables are optional, so a caller passes only those by which it narrows.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivityListQuery,
  GetActivityListQueryVariables,
} from "@/collection/graphql/generated";
import { ActivityListFragment } from "../fragments/ActivityListFragment";

export const getActivityList: TypedDocumentNode<
  GetActivityListQuery,
  GetActivityListQueryVariables
> = gql`
  query getActivityList($cropYear: Int, $fields: [Int], $crops: [Int], $products: [Int]) {
    activities: getActivities(
      cropYear: $cropYear
      fields: $fields
      crops: $crops
      products: $products
    ) {
      ...ActivityListFragment
    }
  }
  ${ActivityListFragment}
`;
