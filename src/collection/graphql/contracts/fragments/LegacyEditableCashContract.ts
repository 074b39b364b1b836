/*
 * Adds the fields of a cash contract to the shared editable ones. Price, premium, net price and
 * type get aliases, so that they don't clash with fields of the same name when one query reads
 * several kinds of contract.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { LegacyEditableCashContractFragment } from "@/collection/graphql/generated";
import { EditableBaseContract } from "./EditableBaseContract";

export const LegacyEditableCashContract: TypedDocumentNode<LegacyEditableCashContractFragment> = gql`
  fragment LegacyEditableCashContract on CashContract {
    ...EditableBaseContract
    basis
    buyer
    cashContractPrice: contractPrice
    cashPremium: premium
    contractNumber
    contractSubtypeCash: contractType
    dataSource
    deliveryEndDate
    deliveryStartDate
    isDeliveredByLines
    maxPrice
    minPrice
    optionalNetPrice: netPrice
    pricingWindowEnd
    pricingWindowStart
    quantity
    quantityCanceled
    quantityDelivered
    quantityPriced
  }
  ${EditableBaseContract}
`;
