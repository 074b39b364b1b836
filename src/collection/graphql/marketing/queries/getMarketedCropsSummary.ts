/*
 * Sums up a year's positions as profit, protected and unprotected. Other code refetches it by the
 * operation name MarketedCropsSummary, so both must change together.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  MarketedCropsSummaryQuery,
  MarketedCropsSummaryQueryVariables,
} from "@/collection/graphql/generated";

export const GET_MARKETED_CROPS_SUMMARY: TypedDocumentNode<
  MarketedCropsSummaryQuery,
  MarketedCropsSummaryQueryVariables
> = gql`
  query MarketedCropsSummary($year: Int!) {
    summary: getMarketedCropsPositionsSummary(year: $year) {
      profit
      protected
      unprotected
    }
  }
`;
