/*
 * Declares the analytics events for alerts, all sent with the context "Alerts". Callers fire them
 * with `track`, and values for properties that an event doesn't declare are dropped.
 */
import { eventFactory } from "../eventFactory";

export const ALERTS_ACTION_VIEW_CROP = eventFactory("Alert Action: View Crop", {
  context: "Alerts",
});

export const ALERTS_ACTION_VIEW_MARKETING = eventFactory("Alert Action: View Marketing", {
  context: "Alerts",
});

export const ALERTS_ACTION_VIEW_RAINFALL = eventFactory("Alert Action: View Rainfall", {
  context: "Alerts",
});

export const ALERTS_ACTION_VIEW_WORKORDER = eventFactory("Alert Action: View Work Order", {
  context: "Alerts",
});

/**
 * `alertId` is sent as null unless the caller passes it, here or through an earlier `set`.
 */
export const ALERTS_ALERT_DISMISSED = eventFactory("Alert Dismissed", {
  context: "Alerts",
  dynamic: ["alertId"],
});

export const ALERTS_DISMISS_ALL_CLICKED = eventFactory("Alerts: Dismiss All Clicked", {
  context: "Alerts",
});

export const ALERTS_SETTINGS_ICON_CLICKED = eventFactory("Alerts: Settings Icon Clicked", {
  context: "Alerts",
});

export const ALERTS_VIEW_ALL_CLICKED = eventFactory("Alerts: View All Clicked", {
  context: "Alerts",
});
