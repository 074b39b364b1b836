/*
 * Sets how the user hears of one kind of alert. Push and email are both required, so changing one
 * means sending the other along, while the options may be left out.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SetUserNotificationMutation,
  SetUserNotificationMutationVariables,
} from "@/collection/graphql/generated";

export const SET_USER_SUBSCRIPTION: TypedDocumentNode<
  SetUserNotificationMutation,
  SetUserNotificationMutationVariables
> = gql`
  mutation setUserNotification(
    $notificationType: String!
    $push: Boolean!
    $email: Boolean!
    $options: JSONObject
  ) {
    subscribe(
      notificationType: $notificationType
      push: $push
      email: $email
      options: $options
    ) {
      ok
      subscription {
        notificationType
        push
        email
        options
      }
    }
  }
`;
