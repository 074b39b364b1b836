/*
 * Asks for a futures contract's quote, its 30-day range and its price history. Both variables are
 * optional, and useFuturesContract sends just one of them. The operation shares its name with the
 * contract history query, so a refetch by name would reach both.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFuturesContractQuery,
  GetFuturesContractQueryVariables,
} from "@/collection/graphql/generated";

export const GET_FUTURES_CONTRACT: TypedDocumentNode<
  GetFuturesContractQuery,
  GetFuturesContractQueryVariables
> = gql`
  query getFuturesContract($symbol: UnderlyingSymbol, $commodity: Int) {
    contract: getFuturesContract(symbol: $symbol, commodity: $commodity) {
      commodity {
        ...Commodity
      }
      high30Day
      history {
        close
        high
        low
        netChange
        open
        priceTimestamp
      }
      low30Day
      priceSnapshot {
        current
        currentOverMovingAverage20Day
        high
        low
        open
        priceTimestamp
      }
      shortName
      symbol
    }
  }
`;
