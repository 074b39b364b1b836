import { notificationsClient } from "@/collection/graphql/clients";
import type { SetUserNotificationMutationVariables } from "@/collection/graphql/generated";
import { inOrder } from "@/lib/saving";
import { useReading } from "../../useReading";
import { SET_USER_SUBSCRIPTION } from "../mutations/setUserSubscription";
import { GET_USER_SUBSCRIPTIONS } from "../queries/getUserSubscriptions";

/** Rejects when the setting could not be saved. Of several tries the last one holds. */
export const setUserSubscription = (variables: SetUserNotificationMutationVariables) =>
  inOrder(`subscription ${variables.notificationType}`, () =>
    notificationsClient.mutate({
      mutation: SET_USER_SUBSCRIPTION,
      variables,
      refetchQueries: ["getUserSubscriptions"],
    }),
  );

/** How the user wants to hear of each kind of alert. He may have changed it on another device. */
export const useNotificationSettings = () =>
  useReading(GET_USER_SUBSCRIPTIONS, { client: notificationsClient });
