/*
 * Deletes a tractor by id and gets only `ok` back, which leaves the cache to the callers.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteTractorMutation,
  DeleteTractorMutationVariables,
} from "@/collection/graphql/generated";

export const deleteTractor: TypedDocumentNode<
  DeleteTractorMutation,
  DeleteTractorMutationVariables
> = gql`
  mutation deleteTractor($id: Int!) {
    deleteTractor(id: $id) {
      ok
    }
  }
`;
