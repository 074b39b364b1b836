/*
 * Reads the recommendations with their price, percentage and crop year, for all years at once as
 * it takes no variables. The commodity is selected with a commodityId and no plain id.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAdvisorRecommendationsQuery,
  GetAdvisorRecommendationsQueryVariables,
} from "@/collection/graphql/generated";

export const getAdvisorRecommendations: TypedDocumentNode<
  GetAdvisorRecommendationsQuery,
  GetAdvisorRecommendationsQueryVariables
> = gql`
  query getAdvisorRecommendations {
    getAdvisorRecommendations {
      id
      averageSoldPrice
      commodity {
        commodityId
        name
        specialtyCommodities
      }
      cropYear
      recommendedPercentage
      updated
    }
  }
`;
