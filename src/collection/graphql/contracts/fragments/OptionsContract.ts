/*
 * Selects an options contract as it is listed, with its plan, premiums, strike price and
 * underlying. The type comes both under its own name and as optionsContractType, and
 * contractSubtype is worked out in the client.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { OptionsContractFragment } from "@/collection/graphql/generated";

export const OPTIONS_CONTRACT_FRAGMENT: TypedDocumentNode<OptionsContractFragment> = gql`
  fragment OptionsContract on OptionsContract {
    id
    contractDate
    contractStatus
    contractSubtype @client
    contractType
    currentMarketPremium
    enabled
    expirationDate
    marketedCrop {
      id
      commodity {
        ...Commodity
      }
      name
    }
    mtm
    netValue
    notes
    optionsContractType: contractType
    premium
    quantity
    quantityUnit
    revenueImpact
    strikePrice
    underlying {
      fullName
      shortName
      symbol
    }
  }
`;
