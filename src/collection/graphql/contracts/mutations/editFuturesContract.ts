/*
 * Edits a futures contract. The id is a variable of its own, and both it and the input are
 * required here, while creation leaves its input nullable.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditFuturesContractMutation,
  EditFuturesContractMutationVariables,
} from "@/collection/graphql/generated";
import { FUTURES_CONTRACT_FRAGMENT } from "../fragments/FuturesContract";

export const EDIT_FUTURES_CONTRACT: TypedDocumentNode<
  EditFuturesContractMutation,
  EditFuturesContractMutationVariables
> = gql`
  mutation EditFuturesContract($id: Int!, $input: FuturesContractInput!) {
    editFuturesContract(id: $id, input: $input) {
      contract {
        ...FuturesContract
      }
    }
  }
  ${FUTURES_CONTRACT_FRAGMENT}
`;
