export {
  type NotificationSettingsProps,
  withNotificationSettings,
} from "./connectors/withNotificationSettings";
export { type NotificationsProps, withNotifications } from "./connectors/withNotifications";
export type { UserNotification } from "./hooks/useNotifications";
