import dayjs from "dayjs";
import type { UserNotification } from "@/collection/graphql/notifications";
import { ROLLUP } from "./alertKinds";

interface PopoverRules {
  /** Closed by the user. */
  dismissedIds: readonly string[];
  /** How long after its creation an alert pops up, in milliseconds. */
  itemTTL: number;
  /** The most alerts that pop up one by one. */
  rollupThreshold: number;
}

/** One entry that speaks for the whole list. */
const buildRollupNotification = (notifications: readonly UserNotification[]): UserNotification => ({
  id: "-1",
  type: ROLLUP,
  title: `${notifications.length} new notifications`,
  body: "",
  created: new Date().toISOString(),
  data: null,
  user: { id: -1 },
});

/** When the alert stops popping up. */
export const getExpiry = ({ created }: UserNotification, itemTTL: number): number =>
  dayjs(created).valueOf() + itemTTL;

/** The alerts that are new enough to pop up; of many only the first, after an entry for all. */
export const getPopovers = (
  notifications: readonly UserNotification[],
  { dismissedIds, itemTTL, rollupThreshold }: PopoverRules,
): UserNotification[] => {
  const now = Date.now();
  const fresh = notifications.filter(
    (notification) =>
      !dismissedIds.includes(notification.id) && getExpiry(notification, itemTTL) > now,
  );
  if (fresh.length <= rollupThreshold) return fresh;
  return [buildRollupNotification(notifications), ...fresh.slice(0, rollupThreshold)];
};
