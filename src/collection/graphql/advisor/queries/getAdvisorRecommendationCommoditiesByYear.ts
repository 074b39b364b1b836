/*
 * Reads the commodities with recommendations for one year. The year is required, and Apollo caches
 * the answer by it, so a change for one year leaves another year's list as it was.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAdvisorRecommendationCommoditiesByYearQuery,
  GetAdvisorRecommendationCommoditiesByYearQueryVariables,
} from "@/collection/graphql/generated";

export const getAdvisorRecommendationCommoditiesByYear: TypedDocumentNode<
  GetAdvisorRecommendationCommoditiesByYearQuery,
  GetAdvisorRecommendationCommoditiesByYearQueryVariables
> = gql`
  query getAdvisorRecommendationCommoditiesByYear($year: Int!) {
    getAdvisorRecommendationCommoditiesByYear(year: $year) {
      id
      commodityId
      name
      ordinal
    }
  }
`;
