/*
 * Updates a kind of work. Its id travels within the input, not as a variable of its own, and the
 * answer has the fields of the query of all kinds.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateActivityTypeMutation,
  UpdateActivityTypeMutationVariables,
} from "@/collection/graphql/generated";
import { ACTIVITY_TYPE } from "../fragments/ActivityType";

export const updateActivityType: TypedDocumentNode<
  UpdateActivityTypeMutation,
  UpdateActivityTypeMutationVariables
> = gql`
  mutation updateActivityType($activityType: UpdateActivityTypeInput!) {
    updateActivityType(activityType: $activityType) {
      ok
      activityType {
        ...ActivityType
      }
    }
  }
  ${ACTIVITY_TYPE}
`;
