export { withNotifications } from "./connectors";
export { useNotificationSettings } from "./hooks/useNotificationSettings";
export type {
  NotificationsProps,
  UserNotification,
} from "./hooks/useNotifications";
export { followImport } from "./imports";
