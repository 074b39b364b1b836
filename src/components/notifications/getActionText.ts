/*
 * Finds the text of an alert's button by its type; undefined tells NotificationActions to draw no
 * button.
 */
import type { UserNotification } from "@/collection/graphql/notifications";
import { getMarketedCrops, ROLLUP } from "./alertKinds";

const getMarketingText = (notification: UserNotification) => {
  const { length } = getMarketedCrops(notification);
  // Without this, an alert about no crop would get the text for a single one.
  if (!length) return undefined;
  return length > 1 ? "View Marketing" : "View Crop Details";
};

/** What the button says that opens the alert's screen; nothing for alerts without one. */
export const getActionText = (notification: UserNotification): string | undefined => {
  // Matches #alerts and #alerts/, but not a longer address such as #alerts/3.
  const isOnAlertsPage = /^#alerts\/?$/.test(window.location.hash);
  const texts = new Map([
    ["market-prices", getMarketingText(notification)],
    ["rainfall", "View Recent Rain"],
    [ROLLUP, isOnAlertsPage ? undefined : "View all"],
    ["work-orders", "View activities"],
  ]);
  return texts.get(notification.type);
};
