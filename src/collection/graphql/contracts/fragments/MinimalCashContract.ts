/*
 * Selects the plain facts of a cash contract: dates, states, quantities, buyer and crop. It asks
 * for no client-side fields and no tickets or pricing lines, which keeps long lists light.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";

export const MinimalCashContract: TypedDocumentNode<MinimalCashContractFragment> = gql`
  fragment MinimalCashContract on CashContract {
    id
    buyer
    commodity {
      id
      name
    }
    contractDate
    contractFinalStatus
    contractNumber
    contractStatus
    contractType
    cropYear
    dataSource
    deliveryEndDate
    deliveryStartDate
    marketedCrop {
      id
      name
      year
    }
    netPrice
    notes
    product
    quantity
    quantityCanceled
    quantityDelivered
    quantityPriced
    quantityUnit
  }
`;
