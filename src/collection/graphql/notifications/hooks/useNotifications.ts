import { makeVar } from "@apollo/client";
import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import { notificationsClient } from "@/collection/graphql/clients";
import type { GetUserNotificationsQuery } from "@/collection/graphql/generated";
import { noticeImports } from "../imports";
import { DISMISS_ALL_NOTIFICATIONS } from "../mutations/dismissAllNotifications";
import { DISMISS_NOTIFICATION } from "../mutations/dismissNotification";
import { GET_USER_NOTIFICATIONS } from "../queries/getUserNotifications";

export type UserNotification = GetUserNotificationsQuery["notifications"][number];

const POLL_INTERVAL = 5 * 60 * 1000;

/** Alerts that are being dismissed. An answer from before that still names them. */
const leaving = makeVar<readonly string[]>([]);

/** Takes alerts off the cached list, and so off every screen, before the server is asked. */
const takeOff = (ids: readonly string[]) => {
  leaving([...leaving(), ...ids]);
  notificationsClient.cache.updateQuery(
    { query: GET_USER_NOTIFICATIONS },
    (cached) =>
      cached && {
        ...cached,
        notifications: cached.notifications.filter(({ id }) => !ids.includes(String(id))),
      },
  );
  return () => leaving(leaving().filter((id) => !ids.includes(id)));
};

/** What the server has not dismissed is an alert still. */
const bringBack = () => {
  // Should that fail too, the next poll does it.
  notificationsClient.refetchQueries({ include: "active" }).catch(() => {});
};

/** The list as it is read after the change has none of the dismissed alerts. */
const andRead = { awaitRefetchQueries: true, refetchQueries: ["getUserNotifications"] };

const dismissNotification = (id: string | number): void => {
  const settle = takeOff([String(id)]);
  notificationsClient
    .mutate({ ...andRead, mutation: DISMISS_NOTIFICATION, variables: { id: Number(id) } })
    .catch(bringBack)
    .finally(settle);
};

const dismissAllNotifications = (): void => {
  const cached = notificationsClient.readQuery({ query: GET_USER_NOTIFICATIONS });
  const settle = takeOff((cached?.notifications ?? []).map(({ id }) => String(id)));
  notificationsClient
    .mutate({ ...andRead, mutation: DISMISS_ALL_NOTIFICATIONS })
    .catch(bringBack)
    .finally(settle);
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
  const gone = useReactiveVar(leaving);
  const notifications = useMemo(
    () => data?.notifications.filter(({ id }) => !gone.includes(String(id))),
    [data, gone],
  );
  return {
    data: { notifications, loading: loading && !data, error },
    dismissNotification,
    dismissAllNotifications,
  };
};

/** What `withNotifications` gives a component. */
export type NotificationsProps = ReturnType<typeof useNotifications>;
