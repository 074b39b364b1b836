/*
 * Creates a futures contract and answers with the fields of its fragment. The input is nullable in
 * this document, so GraphQL itself doesn't demand one; the callers' types do.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateFuturesContractMutation,
  CreateFuturesContractMutationVariables,
} from "@/collection/graphql/generated";
import { FUTURES_CONTRACT_FRAGMENT } from "../fragments/FuturesContract";

export const CREATE_FUTURES_CONTRACT: TypedDocumentNode<
  CreateFuturesContractMutation,
  CreateFuturesContractMutationVariables
> = gql`
  mutation CreateFuturesContract($input: FuturesContractInput) {
    createFuturesContract(input: $input) {
      contract {
        ...FuturesContract
      }
    }
  }
  ${FUTURES_CONTRACT_FRAGMENT}
`;
