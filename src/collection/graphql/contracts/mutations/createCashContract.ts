/*
 * Creates a cash contract and answers with the fields of its fragment, so the new contract can be
 * put into the cached lists straight from the answer.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateCashContractMutation,
  CreateCashContractMutationVariables,
} from "@/collection/graphql/generated";
import { CASH_CONTRACT_FRAGMENT } from "../fragments/CashContract";

export const CREATE_CASH_CONTRACT: TypedDocumentNode<
  CreateCashContractMutation,
  CreateCashContractMutationVariables
> = gql`
  mutation CreateCashContract($input: CashContractInput!) {
    createCashContract(input: $input) {
      contract {
        ...CashContract
      }
    }
  }
  ${CASH_CONTRACT_FRAGMENT}
`;
