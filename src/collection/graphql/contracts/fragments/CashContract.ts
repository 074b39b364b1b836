/*
 * Selects the full view of a cash contract by joining the minimal and the summary fields with
 * prices, pricing window, delivery place, progress and scale tickets. Fields that both parts name,
 * such as netPrice, are merged into one by GraphQL. The tickets are read as part of the contract,
 * so one that is added or deleted has to change this list too.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CashContractFragment } from "@/collection/graphql/generated";
import { PROGRESS_SECTION_FRAGMENT } from "../../marketing/fragments/ProgressSection";
import { CASH_CONTRACT_SUMMARY_FRAGMENT } from "./CashContractSummary";
import { MinimalCashContract } from "./MinimalCashContract";
import { ScaleTicket } from "./ScaleTicket";

/**
 * The four definitions at the end belong to spreads in the selection; whoever drops a spread can
 * drop its definition with it.
 */
export const CASH_CONTRACT_FRAGMENT: TypedDocumentNode<CashContractFragment> = gql`
  fragment CashContract on CashContract {
    ...MinimalCashContract
    ...CashContractSummary
    averagePricedValue
    contractPrice
    created
    delivered {
      ...ProgressSection
    }
    deliveryLocation {
      id
      latitude
      locationDisplay
      longitude
    }
    fulfilledQuantity
    maxPrice
    minPrice
    percentagePriced
    premium
    pricingDays
    pricingWindowEnd
    pricingWindowStart
    scaleTickets {
      ...ScaleTicket
    }
    undelivered {
      ...ProgressSection
    }
  }
  ${MinimalCashContract}
  ${ScaleTicket}
  ${CASH_CONTRACT_SUMMARY_FRAGMENT}
  ${PROGRESS_SECTION_FRAGMENT}
`;
