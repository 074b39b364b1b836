/*
 * Dismisses one alert. The id must be an Int, so the hook, which compares ids as strings, turns it
 * into a number first.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DismissNotificationMutation,
  DismissNotificationMutationVariables,
} from "@/collection/graphql/generated";

export const DISMISS_NOTIFICATION: TypedDocumentNode<
  DismissNotificationMutation,
  DismissNotificationMutationVariables
> = gql`
  mutation dismissNotification($id: Int!) {
    dismissUserNotification(notificationId: $id) {
      ok
    }
  }
`;
