/*
 * Deletes a contract of any kind by id. The answer is only ok, so callers must know themselves
 * which record went.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteContractMutation,
  DeleteContractMutationVariables,
} from "@/collection/graphql/generated";

export const deleteContract: TypedDocumentNode<
  DeleteContractMutation,
  DeleteContractMutationVariables
> = gql`
  mutation DeleteContract($id: Int!) {
    deleteContract(id: $id) {
      ok
    }
  }
`;
