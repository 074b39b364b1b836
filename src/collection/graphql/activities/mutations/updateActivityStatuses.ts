/*
 * Gives several activities the same status in one request. The answer pairs each `id` with its
 * `status`, so the change can be matched to the records.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateActivityStatusMutation,
  UpdateActivityStatusMutationVariables,
} from "@/collection/graphql/generated";

export const UPDATE_ACTIVITY_STATUSES: TypedDocumentNode<
  UpdateActivityStatusMutation,
  UpdateActivityStatusMutationVariables
> = gql`
  mutation updateActivityStatus($activityIds: [Int]!, $status: ActivityStatus!) {
    setActivityStatus(activities: $activityIds, status: $status) {
      ok
      activities {
        id
        status
      }
    }
  }
`;
