/*
 * Creates a kind of work and returns it with the same fields that the query of all kinds selects,
 * so the answer is a complete list entry.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateActivityTypeMutation,
  CreateActivityTypeMutationVariables,
} from "@/collection/graphql/generated";
import { ACTIVITY_TYPE } from "../fragments/ActivityType";

export const createActivityType: TypedDocumentNode<
  CreateActivityTypeMutation,
  CreateActivityTypeMutationVariables
> = gql`
  mutation createActivityType($activityType: CreateActivityTypeInput!) {
    createActivityType(activityType: $activityType) {
      ok
      activityType {
        ...ActivityType
      }
    }
  }
  ${ACTIVITY_TYPE}
`;
