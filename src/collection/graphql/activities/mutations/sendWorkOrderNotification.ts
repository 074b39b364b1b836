/*
 * Sends a message to users, named by their ids. Both variables may be left out, but a list of
 * users may not contain null.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SendWorkOrderNotificationMutation,
  SendWorkOrderNotificationMutationVariables,
} from "@/collection/graphql/generated";

export const sendWorkOrderNotification: TypedDocumentNode<
  SendWorkOrderNotificationMutation,
  SendWorkOrderNotificationMutationVariables
> = gql`
  mutation sendWorkOrderNotification($message: String, $users: [Int!]) {
    sendWorkOrderNotification(message: $message, users: $users) {
      ok
    }
  }
`;
