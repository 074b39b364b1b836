/*
 * Creates an activity and asks for it back in two shapes at once: as the detailed lists hold it
 * and as the list of a whole year does. Both can then take it without another request.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateActivityMutation,
  CreateActivityMutationVariables,
} from "@/collection/graphql/generated";
import { ActivityListFragment } from "../fragments/ActivityListFragment";
import { MinimalListedActivity } from "../fragments/MinimalListedActivity";

export const createActivity: TypedDocumentNode<
  CreateActivityMutation,
  CreateActivityMutationVariables
> = gql`
  mutation createActivity($activity: CreateActivityInput!) {
    createActivity(activity: $activity) {
      ok
      activity {
        ...ActivityListFragment
        ...MinimalListedActivity
      }
    }
  }
  ${ActivityListFragment}
  ${MinimalListedActivity}
`;
