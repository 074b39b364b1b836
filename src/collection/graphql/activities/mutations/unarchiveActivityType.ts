/*
 * Brings an archived kind of work back by its id. It selects the same fields as archiving does, so
 * `isArchived` tells the state either way.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UnarchiveActivityTypeMutation,
  UnarchiveActivityTypeMutationVariables,
} from "@/collection/graphql/generated";

export const unarchiveActivityType: TypedDocumentNode<
  UnarchiveActivityTypeMutation,
  UnarchiveActivityTypeMutationVariables
> = gql`
  mutation unarchiveActivityType($id: Int!) {
    unarchiveActivityType(id: $id) {
      ok
      activityType {
        id
        isArchived
        name
      }
    }
  }
`;
