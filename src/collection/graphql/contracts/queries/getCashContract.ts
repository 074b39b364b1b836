/*
 * Reads a cash contract by id. Other requests ask for it again by its operation name,
 * getCashContract, so renaming it here means renaming it there.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCashContractQuery,
  GetCashContractQueryVariables,
} from "@/collection/graphql/generated";
import { CASH_CONTRACT_FRAGMENT } from "../fragments/CashContract";

export const CASH_CONTRACT: TypedDocumentNode<GetCashContractQuery, GetCashContractQueryVariables> =
  gql`
  query getCashContract($id: Int!) {
    contract: getContract(id: $id) {
      ... on CashContract {
        ...CashContract
      }
    }
  }
  ${CASH_CONTRACT_FRAGMENT}
`;
