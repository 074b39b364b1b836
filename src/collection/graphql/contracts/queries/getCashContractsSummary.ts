import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CashContractsQuery,
  CashContractsQueryVariables,
} from "@/collection/graphql/generated";
import { CASH_CONTRACT_SUMMARY_FRAGMENT } from "../fragments/CashContractSummary";

/** The cash contracts of one marketed crop. */
export const CASH_CONTRACTS_SUMMARY: TypedDocumentNode<
  CashContractsQuery,
  CashContractsQueryVariables
> = gql`
  query CashContracts($marketedCropId: Int!) {
    contractsList: getCashContracts(marketedCropId: $marketedCropId) {
      contracts {
        ...CashContractSummary
      }
    }
  }
  ${CASH_CONTRACT_SUMMARY_FRAGMENT}
`;
