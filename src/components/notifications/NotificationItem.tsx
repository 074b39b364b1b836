/*
 * Draws one alert: its kind, age and dismiss button, then title, text and whatever action
 * NotificationActions finds. A dismissal is reported to the metrics and passed to the caller by
 * id. The item doesn't hide itself, so it stays until the caller's list no longer has it.
 */
import { cx } from "@emotion/css";
import type { MouseEvent } from "react";
import type { UserNotification } from "@/collection/graphql/notifications";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ALERTS_ALERT_DISMISSED } from "@/lib/metrics";
import { timeAgo } from "@/lib/timeAgo";
import { getAlertKind } from "./alertKinds";
import { NotificationActions } from "./NotificationActions";
import { NotificationItemIcon } from "./NotificationItemIcon";
import { useMinuteClock } from "./useMinuteClock";

const styles = kitStyleSheet.create({
  item: {
    padding: `${Spacing.regular} 0`,
    borderBottom: Borders.regular,
    overflowWrap: "anywhere",
    whiteSpace: "normal",
    ":last-child": { borderBottom: "none" },
  },
  header: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xsmall,
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
  },
  kind: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xsmall,
    color: UIColors.primary,
    textTransform: "capitalize",
  },
  dismiss: { marginLeft: "auto" },
  title: { margin: `${Spacing.xsmall} 0 ${Spacing.xxsmall}`, fontSize: Typography.sizes.rg },
  body: { margin: `0 0 ${Spacing.xsmall}`, color: UIColors.quiet },
});

/** Within it a second press belongs to the first: the next alert has moved under the pointer. */
const DOUBLE_CLICK = 500;
/**
 * Kept outside the component because the second press lands on another item, with an instance of
 * its own. Starting at minus infinity makes the first press pass whatever its time.
 */
let lastDismissal = Number.NEGATIVE_INFINITY;

interface NotificationItemProps {
  notification: UserNotification;
  /**
   * Without it the button is still there, and a press is only reported.
   */
  dismissNotification?: (id: string) => void;
  className?: string;
}

/** One alert in a list. */
export const NotificationItem = ({
  notification,
  dismissNotification,
  className,
}: NotificationItemProps) => {
  // Called for the renders it causes: as minutes pass, timeAgo below is worked out anew. Otherwise
  // the age would stand still until something else redrew the item.
  useMinuteClock();
  const { css } = kitStyleSheet;
  const { id, title, body, created } = notification;

  const dismiss = ({ timeStamp }: MouseEvent) => {
    // Of presses at 1000, 1300 and 1600 milliseconds the second is dropped, being 300 after the
    // first. The third passes at 600, because a dropped press doesn't move lastDismissal.
    if (timeStamp - lastDismissal < DOUBLE_CLICK) return;
    lastDismissal = timeStamp;
    ALERTS_ALERT_DISMISSED.track({ alertId: id });
    dismissNotification?.(id);
  };

  return (
    <article className={cx(css(styles.item), className)}>
      <header className={css(styles.header)}>
        <span className={css(styles.kind)}>
          <NotificationItemIcon notification={notification} size={Spacing.regular} />
          {getAlertKind(notification)?.label}
        </span>
        <span>·</span>
        <span>{timeAgo(created).toLowerCase()}</span>
        <Button link lightWeight size="sm" className={css(styles.dismiss)} onClick={dismiss}>
          Dismiss
        </Button>
      </header>
      <h3 className={css(styles.title)}>{title}</h3>
      <p className={css(styles.body)}>{body}</p>
      <NotificationActions notification={notification} />
    </article>
  );
};
