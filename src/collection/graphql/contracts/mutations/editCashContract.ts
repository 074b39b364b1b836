/*
 * Edits a cash contract, named by an id beside the input, and answers with the same fragment as
 * its creation, so both results can be used alike.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditCashContractMutation,
  EditCashContractMutationVariables,
} from "@/collection/graphql/generated";
import { CASH_CONTRACT_FRAGMENT } from "../fragments/CashContract";

export const EDIT_CASH_CONTRACT: TypedDocumentNode<
  EditCashContractMutation,
  EditCashContractMutationVariables
> = gql`
  mutation EditCashContract($id: Int!, $input: CashContractInput!) {
    editCashContract(id: $id, input: $input) {
      contract {
        ...CashContract
      }
    }
  }
  ${CASH_CONTRACT_FRAGMENT}
`;
