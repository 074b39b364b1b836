/*
 * Asks for the futures contracts of one marketed crop, narrowed by source and status, along with a
 * summary of the list.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  FuturesContractsQuery,
  FuturesContractsQueryVariables,
} from "@/collection/graphql/generated";
import { CONTRACT_LIST_SUMMARY_FRAGMENT } from "../fragments/ContractListSummary";
import { FUTURES_CONTRACT_FRAGMENT } from "../fragments/FuturesContract";

/**
 * All three variables are required. The server's field isn't bound to one kind of contract, so the
 * inline fragment picks its fields for futures contracts alone.
 */
export const FUTURES_CONTRACTS: TypedDocumentNode<
  FuturesContractsQuery,
  FuturesContractsQueryVariables
> = gql`
  query FuturesContracts(
    $marketedCropId: Int!
    $contractSource: ContractSource!
    $contractStatus: ContractStatus!
  ) {
    contractData: getContracts(
      marketedCropId: $marketedCropId
      contractSource: $contractSource
      contractStatus: $contractStatus
    ) {
      contracts {
        ... on FuturesContract {
          ...FuturesContract
        }
      }
      summary {
        ...ContractListSummary
      }
    }
  }
  ${CONTRACT_LIST_SUMMARY_FRAGMENT}
  ${FUTURES_CONTRACT_FRAGMENT}
`;
