export { withNotificationSettings, withNotifications } from "./connectors";
export { useNotificationSettings } from "./hooks/useNotificationSettings";
export {
  type NotificationsProps,
  type UserNotification,
  useNotifications,
} from "./hooks/useNotifications";
export { followImport } from "./imports";
