export { withNotifications } from "./connectors";
export { setUserSubscription, useNotificationSettings } from "./hooks/useNotificationSettings";
export type {
  NotificationsProps,
  UserNotification,
} from "./hooks/useNotifications";
export { followImport } from "./imports";
