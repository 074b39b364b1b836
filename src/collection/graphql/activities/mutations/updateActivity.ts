/*
 * Updates an activity and returns it with the fields of the lists. What only the detail selects,
 * such as the recordings, isn't part of the answer.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateActivityMutation,
  UpdateActivityMutationVariables,
} from "@/collection/graphql/generated";
import { ActivityListFragment } from "../fragments/ActivityListFragment";

export const updateActivity: TypedDocumentNode<
  UpdateActivityMutation,
  UpdateActivityMutationVariables
> = gql`
  mutation updateActivity($activity: UpdateActivityInput!) {
    updateActivity(activity: $activity) {
      ok
      activity {
        ...ActivityListFragment
      }
    }
  }
  ${ActivityListFragment}
`;
