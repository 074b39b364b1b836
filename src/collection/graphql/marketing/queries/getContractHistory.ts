import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetContinuousFuturesContractQuery,
  GetContinuousFuturesContractQueryVariables,
} from "@/collection/graphql/generated";
import { PRICE_SNAPSHOT_FRAGMENT } from "../fragments/PriceSnapshot";

/** The prices of a commodity's nearest futures month, day by day. */
export const CONTRACT_HISTORY_BY_COMMODITY: TypedDocumentNode<
  GetContinuousFuturesContractQuery,
  GetContinuousFuturesContractQueryVariables
> = gql`
  query getFuturesContract($commodity: Int!, $startDate: Date!, $endDate: Date) {
    contract: getContinuousFuturesContract(
      commodity: $commodity
      startDate: $startDate
      endDate: $endDate
    ) {
      continuousHistory {
        ...PriceSnapshot
      }
      symbol
      __typename
    }
  }
  ${PRICE_SNAPSHOT_FRAGMENT}
`;
