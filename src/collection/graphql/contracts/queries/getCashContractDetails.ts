/*
 * Reads the details of a cash contract by id, as is done after a pricing line changes. The fields
 * are asked for only if the contract is a cash one.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCashContractDetailsQuery,
  GetCashContractDetailsQueryVariables,
} from "@/collection/graphql/generated";
import { MinimalCashContract } from "../fragments/MinimalCashContract";

export const getCashContractDetails: TypedDocumentNode<
  GetCashContractDetailsQuery,
  GetCashContractDetailsQueryVariables
> = gql`
  query getCashContractDetails($id: Int!) {
    contract: getContract(id: $id) {
      ... on CashContract {
        ...MinimalCashContract
      }
    }
  }
  ${MinimalCashContract}
`;
