/*
 * Turns a notification into an analytics event and an address, then reports the event and sends
 * the browser there. The destinations map picks the builder by notification type, and each builder
 * reads what it needs from the notification or the crop year.
 */
import type { UserNotification } from "@/collection/graphql/notifications";
import { getCurrentCropYear, readCurrentCropYear } from "@/hooks/cropYear";
import { addressOf } from "@/lib/addressOf";
import {
  ALERTS_ACTION_VIEW_CROP,
  ALERTS_ACTION_VIEW_MARKETING,
  ALERTS_ACTION_VIEW_RAINFALL,
  ALERTS_ACTION_VIEW_WORKORDER,
  ALERTS_VIEW_ALL_CLICKED,
  type AnalyticsEvent,
} from "@/lib/metrics";
import { getMarketedCrops, ROLLUP } from "./alertKinds";

interface Destination {
  event: AnalyticsEvent;
  address: string;
}

const getMarketingPage = (notification: UserNotification): Destination => {
  const year = readCurrentCropYear() ?? getCurrentCropYear();
  const crops = getMarketedCrops(notification);
  // Several crops share the marketing page of the year, while a single crop has a page of its own.
  if (crops.length > 1)
    return { event: ALERTS_ACTION_VIEW_MARKETING, address: `/#marketing/${year}` };
  return {
    event: ALERTS_ACTION_VIEW_CROP,
    address: addressOf.marketedCrop(year, String(crops[0])),
  };
};

const getRainPage = ({ data }: UserNotification): Destination => ({
  event: ALERTS_ACTION_VIEW_RAINFALL,
  address: data?.fieldId ? addressOf.fieldAspect(String(data.fieldId), "rainfall") : "/#fields",
});

const getActivities = ({ user }: UserNotification): Destination => ({
  event: ALERTS_ACTION_VIEW_WORKORDER,
  address: `/#activity?people[0]=${user.id}&sortCriteria=status`,
});

const destinations = new Map([
  ["market-prices", getMarketingPage],
  ["rainfall", getRainPage],
  [ROLLUP, () => ({ event: ALERTS_VIEW_ALL_CLICKED, address: "/#alerts" })],
  ["work-orders", getActivities],
]);

/** Opens the screen that the alert is about. */
export const redirectToAlert = (notification: UserNotification): void => {
  // A type missing from the map skips the call and gives undefined, so nothing is tracked and the
  // browser stays where it is.
  const destination = destinations.get(notification.type)?.(notification);
  if (!destination) {
    console.error(`Unrecognized notification type: ${notification.type}`);
    return;
  }
  destination.event.track({});
  window.location.assign(destination.address);
};
