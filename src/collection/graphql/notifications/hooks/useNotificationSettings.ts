import { useQuery } from "@apollo/client/react";
import { notificationsClient } from "@/collection/graphql/clients";
import type { SetUserNotificationMutationVariables } from "@/collection/graphql/generated";
import { SET_USER_SUBSCRIPTION } from "../mutations/setUserSubscription";
import { GET_USER_SUBSCRIPTIONS } from "../queries/getUserSubscriptions";

/** Rejects when the setting could not be saved. */
const setUserSubscription = (variables: SetUserNotificationMutationVariables) =>
  notificationsClient.mutate({
    mutation: SET_USER_SUBSCRIPTION,
    variables,
    refetchQueries: ["getUserSubscriptions"],
  });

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
