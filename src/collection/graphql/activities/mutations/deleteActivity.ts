/*
 * Deletes one activity by its id. The answer holds only `ok` and nothing of the record that is
 * gone.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteActivityByIdMutation,
  DeleteActivityByIdMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_ACTIVITY: TypedDocumentNode<
  DeleteActivityByIdMutation,
  DeleteActivityByIdMutationVariables
> = gql`
  mutation deleteActivityById($id: Int!) {
    deleteActivity(id: $id) {
      ok
    }
  }
`;
