/*
 * Draws a box for each alert it is given, stacked in the lower right corner of the window. It
 * keeps no list: NotificationPopoverContainer decides which alerts are fresh or closed, and the
 * close icon only sends an id back to it. On phones and in print the stack is hidden by style,
 * though still rendered.
 */
import { useRef } from "react";
import type { UserNotification } from "@/collection/graphql/notifications";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { popoverStyles } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { NotificationActions } from "./NotificationActions";
import { NotificationItemIcon } from "./NotificationItemIcon";
import { useClearOfForms } from "./useClearOfForms";

/**
 * The stack is anchored at its bottom and so grows upwards: the last entry sits nearest the
 * corner, and the rollup, which comes first, on top.
 */
const styles = kitStyleSheet.create({
  stack: {
    position: "fixed",
    right: 40,
    bottom: 40,
    zIndex: 3000,
    display: "flex",
    flexDirection: "column",
    alignItems: "flex-end",
    gap: 4,
    [phone]: { display: "none" },
    "@media print": { display: "none" },
  },
  popover: {
    width: Mixins.toRem(340),
    boxShadow: "none",
    ":hover": { boxShadow: `0 4px 16px ${UIColors.shadowTwo}` },
  },
  content: { display: "flex", gap: Spacing.small, overflowWrap: "anywhere" },
  icon: { flexShrink: 0, color: UIColors.primary },
  title: { margin: 0, fontSize: Typography.sizes.rg, fontWeight: Typography.weights.medium },
  body: { margin: `${Spacing.xxsmall} 0 ${Spacing.xsmall}`, color: UIColors.quiet },
  close: { width: Mixins.toRem(20), color: UIColors.quiet },
});

interface NotificationPopoversProps {
  /**
   * May begin with the rollup entry from getPopovers. Its type has no kind, so it is drawn with
   * the bell.
   */
  notifications: readonly UserNotification[];
  /** Counts all alerts, for the bell. */
  count: number;
  /**
   * The container remembers the id and filters that entry out of its next render; the alert itself
   * is not dismissed.
   */
  onDismiss: (id: string) => void;
}

/** The boxes in the corner of the window. */
export const NotificationPopovers = ({
  notifications,
  count,
  onDismiss,
}: NotificationPopoversProps) => {
  const stack = useRef<HTMLElement>(null);
  // The length goes along with the ref because a ref object stays the same and wouldn't show that
  // the stack has grown or shrunk.
  useClearOfForms(stack, notifications.length);
  const { css } = kitStyleSheet;
  const { popover, withCloseX, closeX } = popoverStyles;
  // Rendered even when there are no alerts: screen readers announce changes reliably only in a
  // live region that was in the page before them.
  return (
    <section ref={stack} className={css(styles.stack)} aria-label="New alerts" aria-live="polite">
      {notifications.map((notification) => (
        <article key={notification.id} className={css(popover, withCloseX, styles.popover)}>
          <Icon
            icon="close"
            title="Close"
            className={css(closeX, styles.close)}
            onClick={() => onDismiss(notification.id)}
          />
          <div className={css(styles.content)}>
            <span className={css(styles.icon)}>
              <NotificationItemIcon {...{ notification, count }} size={Spacing.large} />
            </span>
            <div>
              <h3 className={css(styles.title)}>{notification.title}</h3>
              <p className={css(styles.body)}>{notification.body}</p>
              <NotificationActions notification={notification} />
            </div>
          </div>
        </article>
      ))}
    </section>
  );
};
