/*
 * Asks for the options contracts of one marketed crop, narrowed by source and status, along with a
 * summary of the list.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  OptionsContractsQuery,
  OptionsContractsQueryVariables,
} from "@/collection/graphql/generated";
import { CONTRACT_LIST_SUMMARY_FRAGMENT } from "../fragments/ContractListSummary";
import { OPTIONS_CONTRACT_FRAGMENT } from "../fragments/OptionsContract";

/**
 * The inline fragment gives fields for options contracts alone. Since `__typename` is asked for
 * outside it, an entry of another kind would still say what it is.
 */
export const OPTIONS_CONTRACTS: TypedDocumentNode<
  OptionsContractsQuery,
  OptionsContractsQueryVariables
> = gql`
  query OptionsContracts(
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
        __typename
        ... on OptionsContract {
          ...OptionsContract
        }
      }
      summary {
        ...ContractListSummary
      }
    }
  }
  ${CONTRACT_LIST_SUMMARY_FRAGMENT}
  ${OPTIONS_CONTRACT_FRAGMENT}
`;
