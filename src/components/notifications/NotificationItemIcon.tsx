import type { UserNotification } from "@/collection/graphql/notifications";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getAlertKind } from "./alertKinds";
import { NotificationIcon } from "./NotificationIcon";

interface NotificationItemIconProps {
  notification: UserNotification;
  count?: number;
  /** A length. */
  size: string;
}

const styles = kitStyleSheet.create({
  box: { display: "flex", flexShrink: 0, "& svg": { width: "100%", margin: 0, cursor: "inherit" } },
});

/** The icon of the alert's kind; the bell for all others. */
export const NotificationItemIcon = ({
  notification,
  count = -1,
  size,
}: NotificationItemIconProps) => {
  const kind = getAlertKind(notification);
  return (
    <span className={kitStyleSheet.css(styles.box, { width: size, height: size })}>
      {kind ? <Icon icon={kind.icon} /> : <NotificationIcon count={count} />}
    </span>
  );
};
