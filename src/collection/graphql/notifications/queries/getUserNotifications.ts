/*
 * Reads the user's alerts. The hook polls this query, dismissals refetch it by its operation name,
 * and `data` can mark an alert as an import's.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetUserNotificationsQuery,
  GetUserNotificationsQueryVariables,
} from "@/collection/graphql/generated";

export const GET_USER_NOTIFICATIONS: TypedDocumentNode<
  GetUserNotificationsQuery,
  GetUserNotificationsQueryVariables
> = gql`
  query getUserNotifications {
    notifications: getUserNotifications {
      body
      created
      data
      id
      title
      type
      user {
        id
      }
    }
  }
`;
