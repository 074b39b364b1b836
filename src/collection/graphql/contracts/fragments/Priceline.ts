/*
 * Selects one pricing line of a contract. Futures price, basis, cash price and additional
 * adjustments each come with a status of their own. Here underlying is a plain value, whereas in
 * contracts it is an object with fields.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { PricelineFragment } from "@/collection/graphql/generated";

export const Priceline: TypedDocumentNode<PricelineFragment> = gql`
  fragment Priceline on Priceline {
    id
    additionalAdjustments
    additionalAdjustmentsStatus
    adjustments
    basis
    basisStatus
    cashPrice
    cashPriceStatus
    currency
    deliveryEndDate
    deliveryLocation {
      id
      publicName
    }
    deliveryStartDate
    futuresPrice
    futuresPriceStatus
    lineNumber
    notes
    priceDate
    quantityDelivered
    quantityPriced
    quantityUnit
    sequenceNumber
    signatureStatus
    underlying
  }
`;
