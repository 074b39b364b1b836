/*
 * Declares the event for a dismissed notification, including its message.
 */
import { eventFactory } from "../eventFactory";

export const NOTIFICATION_DISMISS = eventFactory("Notification Dismiss", {
  context: "Application",
  entity: "Notification",
  dynamic: ["message"],
});
