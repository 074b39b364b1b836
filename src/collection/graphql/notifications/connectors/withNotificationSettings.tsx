import type { ComponentType } from "react";
import { useNotificationSettings } from "../hooks/useNotificationSettings";

export type NotificationSettingsProps = ReturnType<typeof useNotificationSettings>;

/** Gives a component the user's alert settings and the way to change them. */
export const withNotificationSettings = <Props extends object>(
  Component: ComponentType<Props & NotificationSettingsProps>,
) => {
  const WithNotificationSettings = (props: Props) => (
    <Component {...props} {...useNotificationSettings()} />
  );
  return WithNotificationSettings;
};
