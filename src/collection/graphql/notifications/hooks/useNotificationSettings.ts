import { useQuery } from "@apollo/client/react";
import { notificationsClient } from "@/collection/graphql/clients";
import type { SetUserNotificationMutationVariables } from "@/collection/graphql/generated";
import { inOrder } from "@/lib/saving";
import { SET_USER_SUBSCRIPTION } from "../mutations/setUserSubscription";
import { GET_USER_SUBSCRIPTIONS } from "../queries/getUserSubscriptions";

/** Rejects when the setting could not be saved. Of several tries the last one holds. */
const setUserSubscription = (variables: SetUserNotificationMutationVariables) =>
  inOrder(`subscription ${variables.notificationType}`, () =>
    notificationsClient.mutate({
      mutation: SET_USER_SUBSCRIPTION,
      variables,
      refetchQueries: ["getUserSubscriptions"],
    }),
  );

/** How the user wants to hear of each kind of alert, and the way to change it. */
export const useNotificationSettings = () => {
  const { data, loading, error, refetch } = useQuery(GET_USER_SUBSCRIPTIONS, {
    client: notificationsClient,
    // The user may have changed them on another device.
    fetchPolicy: "cache-and-network",
  });
  const { subscriptions } = data ?? {};
  return { data: { subscriptions, loading, error, refetch }, setUserSubscription };
};
