import type { ComponentType } from "react";
import { useNotifications } from "../hooks/useNotifications";

export type NotificationsProps = ReturnType<typeof useNotifications>;

/** Gives a component the user's alerts and the ways to be rid of them. */
export const withNotifications = <Props extends object>(
  Component: ComponentType<Props & NotificationsProps>,
) => {
  const WithNotifications = (props: Props) => <Component {...props} {...useNotifications()} />;
  return WithNotifications;
};
