/*
 * Selects a futures contract as it is listed, with its plan, gains and underlying. The type comes
 * both under its own name and as futuresContractType, while contractSubtype is worked out in the
 * client and isn't asked of the server.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FuturesContractFragment } from "@/collection/graphql/generated";

export const FUTURES_CONTRACT_FRAGMENT: TypedDocumentNode<FuturesContractFragment> = gql`
  fragment FuturesContract on FuturesContract {
    id
    contractDate
    contractPrice
    contractStatus
    contractSubtype @client
    contractType
    enabled
    expirationDate
    futuresContractType: contractType
    marketedCrop {
      id
      commodity {
        ...Commodity
      }
      name
    }
    mtm
    netGain
    netPrice
    notes
    quantity
    quantityUnit
    revenue
    settlementPrice
    underlying {
      currentMarketPrice
      fullName
      shortName
      symbol
    }
  }
`;
