/*
 * Dismisses all of the user's alerts. The answer is only `ok`, so the hook refetches the list to
 * learn what is left.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DismissAllNotificationsMutation,
  DismissAllNotificationsMutationVariables,
} from "@/collection/graphql/generated";

export const DISMISS_ALL_NOTIFICATIONS: TypedDocumentNode<
  DismissAllNotificationsMutation,
  DismissAllNotificationsMutationVariables
> = gql`
  mutation dismissAllNotifications {
    dismissAllUserNotifications {
      ok
    }
  }
`;
