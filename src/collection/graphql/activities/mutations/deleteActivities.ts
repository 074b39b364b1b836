/*
 * Deletes several activities in one request. The answer holds only `ok`, so taking them out of the
 * lists is the caller's work.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteActivitiesByIdMutation,
  DeleteActivitiesByIdMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_ACTIVITIES: TypedDocumentNode<
  DeleteActivitiesByIdMutation,
  DeleteActivitiesByIdMutationVariables
> = gql`
  mutation deleteActivitiesById($ids: [Int]!) {
    deleteActivities(ids: $ids) {
      ok
    }
  }
`;
