/*
 * Asks for the quotes of all commodities between two days, both required as `YYYY-MM-DD`, which
 * `useCommodityQuotes` fills in.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCommodityQuotesQuery,
  GetCommodityQuotesQueryVariables,
} from "@/collection/graphql/generated";
import { PRICE_SNAPSHOT_FRAGMENT } from "../../marketing/fragments/PriceSnapshot";

/**
 * With `$skipContracts` true, `contracts` is missing from each quote, so readers must allow for
 * its absence. The price snapshot comes either way, with two moving-average figures beyond its
 * shared fragment.
 */
export const getCommodityQuotes: TypedDocumentNode<
  GetCommodityQuotesQuery,
  GetCommodityQuotesQueryVariables
> = gql`
  query getCommodityQuotes($startDate: Date!, $endDate: Date!, $skipContracts: Boolean!) {
    commodityQuotes: getCommodityQuotes(startDate: $startDate, endDate: $endDate) {
      commodity {
        ...Commodity
      }
      contracts @skip(if: $skipContracts) {
        dailyChange
        lastPrice
        month
        name
        spread
        symbol
        year
      }
      priceSnapshot {
        ...PriceSnapshot
        currentOverMovingAverage20Day
        movingAverage20Day
      }
    }
  }
  ${PRICE_SNAPSHOT_FRAGMENT}
`;
