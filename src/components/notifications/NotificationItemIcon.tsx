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
  box: { flexShrink: 0 },
  // The bell fills only two thirds of its glyph.
  bell: { "& svg": { width: "150%", margin: "-25%", color: "inherit", cursor: "inherit" } },
});

/** The icon of the alert's kind; the bell for all others. */
export const NotificationItemIcon = ({
  notification,
  count = -1,
  size,
}: NotificationItemIconProps) => {
  const kind = getAlertKind(notification);
  const box = kitStyleSheet.css(styles.box, !kind && styles.bell, { width: size, height: size });
  return (
    <span className={box}>
      {kind ? <Icon icon={kind.icon} /> : <NotificationIcon count={count} />}
    </span>
  );
};
