import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CashContractSummaryFragment } from "@/collection/graphql/generated";

export const CASH_CONTRACT_SUMMARY_FRAGMENT: TypedDocumentNode<CashContractSummaryFragment> = gql`
  fragment CashContractSummary on CashContract {
    id
    basis
    buyer
    buyerName @client
    cashContractType: contractType
    contractDate
    contractStatus
    contractSubtype @client
    contractType
    deliveryEndDate
    deliveryStartDate
    enabled
    marketedCrop {
      id
      commodity {
        ...Commodity
      }
    }
    netPrice
    quantity
    quantityUnit
    revenue
    underlying {
      commodity {
        ...Commodity
      }
      currentMarketPrice
      fullName
      shortName
      symbol
    }
  }
`;
