import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateActivityMutation,
  CreateActivityMutationVariables,
} from "@/collection/graphql/generated";
import { ActivityListFragment } from "../fragments/ActivityListFragment";

export const createActivity: TypedDocumentNode<
  CreateActivityMutation,
  CreateActivityMutationVariables
> = gql`
  mutation createActivity($activity: CreateActivityInput!) {
    createActivity(activity: $activity) {
      ok
      activity {
        ...ActivityListFragment
      }
    }
  }
  ${ActivityListFragment}
`;
