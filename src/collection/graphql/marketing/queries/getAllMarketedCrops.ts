/*
 * Lists marketing plans with a few fields each, for users who may read marketing. Both variables
 * are optional and narrow the list. The alias marketedCrops is the name under which callers find
 * it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  AllMarketedCropsQuery,
  AllMarketedCropsQueryVariables,
} from "@/collection/graphql/generated";

export const GET_ALL_MARKETED_CROPS: TypedDocumentNode<
  AllMarketedCropsQuery,
  AllMarketedCropsQueryVariables
> = gql`
  query AllMarketedCrops($commodities: [Int], $year: Int) {
    marketedCrops: getAllMarketedCrops(commodities: $commodities, year: $year)
      @requiresPermission(feature: "marketing", actions: ["read"]) {
      id
      acresPlanted
      commodity {
        id
        name
      }
      fields {
        id
        name
      }
      name
      year
    }
  }
`;
