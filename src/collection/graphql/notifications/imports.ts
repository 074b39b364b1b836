import { marketingClient, notificationsClient } from "@/collection/graphql/clients";
import { rereadScreens } from "@/collection/graphql/clients/rereadScreens";
import type { GetUserNotificationsQuery } from "@/collection/graphql/generated";
import { pause } from "@/lib/ajax";
import { GET_USER_NOTIFICATIONS } from "./queries/getUserNotifications";

type Notifications = GetUserNotificationsQuery["notifications"];

/** The alerts that were there before, by their ids. */
let known: Set<string> | undefined;

/** An alert tells of an import that is over: the screens show what it has brought. */
export const noticeImports = (notifications: Notifications) => {
  const imports = notifications.filter(({ data }) => data?.isImport).map(({ id }) => id);
  const hasNew = known && imports.some((id) => !known?.has(id));
  known = new Set([...(known ?? []), ...imports]);
  // What can't be read again stays as it is.
  if (hasNew) rereadScreens(marketingClient).catch(() => {});
};

/** Counts seconds. Most imports take a moment, and the usual look at the alerts finds the others. */
const waits = [2, 3, 5, 10, 20, 40];

/** Looks more often than usual for the alert that tells of an import's end. */
export const followImport = async (): Promise<void> => {
  for (const seconds of waits) {
    await pause(seconds * 1000);
    await notificationsClient.refetchQueries({ include: [GET_USER_NOTIFICATIONS] }).catch(() => {});
  }
};
