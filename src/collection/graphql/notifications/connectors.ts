import { connect } from "@/hooks/connect";
import { useNotificationSettings } from "./hooks/useNotificationSettings";
import { useNotifications } from "./hooks/useNotifications";

export const withNotifications = connect(useNotifications);

export const withNotificationSettings = connect(useNotificationSettings);
