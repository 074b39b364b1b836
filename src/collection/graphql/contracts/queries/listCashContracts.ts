import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ListCashContractsQuery,
  ListCashContractsQueryVariables,
} from "@/collection/graphql/generated";
import { MinimalCashContract } from "../fragments/MinimalCashContract";

/** One page of the farm's cash contracts. The cache joins the pages of one list. */
export const listCashContracts: TypedDocumentNode<
  ListCashContractsQuery,
  ListCashContractsQueryVariables
> = gql`
  query listCashContracts(
    $ascending: Boolean
    $buyers: [String]
    $commodities: [Int]
    $contractNumber: String
    $contractStatus: ContractStatus
    $cropYears: [Int]
    $endDate: Date
    $itemsPerPage: Int
    $marketedCrops: [Int]
    $orderBy: ContractOrderBy
    $page: Int
    $startDate: Date
  ) {
    getCashContracts(
      ascending: $ascending
      buyers: $buyers
      commodities: $commodities
      contractNumber: $contractNumber
      contractStatus: $contractStatus
      cropYears: $cropYears
      endDate: $endDate
      itemsPerPage: $itemsPerPage
      marketedCrops: $marketedCrops
      orderBy: $orderBy
      page: $page
      startDate: $startDate
    ) {
      contracts {
        ...MinimalCashContract
      }
      totalContracts
      totalContractsFiltered
    }
  }
  ${MinimalCashContract}
`;
