/*
 * Selects the average and the totals of a list of contracts. These are figures without an id of
 * their own.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ContractListSummaryFragment } from "@/collection/graphql/generated";

export const CONTRACT_LIST_SUMMARY_FRAGMENT: TypedDocumentNode<ContractListSummaryFragment> = gql`
  fragment ContractListSummary on ContractListSummary {
    averageContractAmount
    totalGainLoss
    totalQuantity
    totalRevenue
  }
`;
