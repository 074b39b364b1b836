/*
 * Deletes an implement by id. The answer holds only `ok`, so callers must bring the cache up to
 * date.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteImplementMutation,
  DeleteImplementMutationVariables,
} from "@/collection/graphql/generated";

export const deleteImplement: TypedDocumentNode<
  DeleteImplementMutation,
  DeleteImplementMutationVariables
> = gql`
  mutation deleteImplement($id: Int!) {
    deleteImplement(id: $id) {
      ok
    }
  }
`;
