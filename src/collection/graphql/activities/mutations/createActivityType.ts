import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateActivityTypeMutation,
  CreateActivityTypeMutationVariables,
} from "@/collection/graphql/generated";

export const createActivityType: TypedDocumentNode<
  CreateActivityTypeMutation,
  CreateActivityTypeMutationVariables
> = gql`
  mutation createActivityType($activityType: CreateActivityTypeInput!) {
    createActivityType(activityType: $activityType) {
      ok
      activityType {
        id
      }
    }
  }
`;
