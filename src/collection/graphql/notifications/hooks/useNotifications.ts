import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { notificationsClient } from "@/collection/graphql/clients";
import type { GetUserNotificationsQuery } from "@/collection/graphql/generated";
import { noticeImports } from "../imports";
import { DISMISS_ALL_NOTIFICATIONS } from "../mutations/dismissAllNotifications";
import { DISMISS_NOTIFICATION } from "../mutations/dismissNotification";
import { GET_USER_NOTIFICATIONS } from "../queries/getUserNotifications";

export type UserNotification = GetUserNotificationsQuery["notifications"][number];

const POLL_INTERVAL = 5 * 60 * 1000;

/** Takes alerts off the cached list, and so off every screen, before the server is asked. */
const keepCached = (isKept: (notification: UserNotification) => boolean) =>
  notificationsClient.cache.updateQuery(
    { query: GET_USER_NOTIFICATIONS },
    (cached) => cached && { ...cached, notifications: cached.notifications.filter(isKept) },
  );

/** What the server has not dismissed is an alert still. */
const bringBack = () => {
  // Should that fail too, the next poll does it.
  notificationsClient.refetchQueries({ include: "active" }).catch(() => {});
};

const refetchQueries = ["getUserNotifications"];

const dismissNotification = (id: string | number): void => {
  keepCached((notification) => String(notification.id) !== String(id));
  notificationsClient
    .mutate({ mutation: DISMISS_NOTIFICATION, variables: { id: Number(id) }, refetchQueries })
    .catch(bringBack);
};

const dismissAllNotifications = (): void => {
  keepCached(() => false);
  notificationsClient
    .mutate({ mutation: DISMISS_ALL_NOTIFICATIONS, refetchQueries })
    .catch(bringBack);
};

/** The user's alerts, kept current, and the ways to be rid of them. */
export const useNotifications = () => {
  const { data, loading, error } = useQuery(GET_USER_NOTIFICATIONS, {
    client: notificationsClient,
    pollInterval: POLL_INTERVAL,
  });
  useEffect(() => {
    if (data) noticeImports(data.notifications);
  }, [data]);
  return {
    data: { notifications: data?.notifications, loading, error },
    dismissNotification,
    dismissAllNotifications,
  };
};

/** What `withNotifications` gives a component. */
export type NotificationsProps = ReturnType<typeof useNotifications>;
