/*
 * Reads the channels and options for each kind of alert. A saved setting refetches it by its
 * operation name, so both must match.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetUserSubscriptionsQuery,
  GetUserSubscriptionsQueryVariables,
} from "@/collection/graphql/generated";

export const GET_USER_SUBSCRIPTIONS: TypedDocumentNode<
  GetUserSubscriptionsQuery,
  GetUserSubscriptionsQueryVariables
> = gql`
  query getUserSubscriptions {
    subscriptions: getUserSubscriptions {
      email
      notificationType
      options
      push
    }
  }
`;
