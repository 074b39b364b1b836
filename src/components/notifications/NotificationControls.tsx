/*
 * Draws two icon controls that concern all alerts: a button that dismisses them and a link to
 * their settings. Both share one look and report their click to the metrics. The dismissal itself
 * is the caller's callback, and nothing here waits for its outcome.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { ALERTS_DISMISS_ALL_CLICKED, ALERTS_SETTINGS_ICON_CLICKED } from "@/lib/metrics";

/**
 * Padding, border and background are cleared because one control is a button and the other a link,
 * and both have to look the same.
 */
const styles = kitStyleSheet.create({
  row: { display: "flex", gap: Spacing.small },
  control: {
    display: "block",
    padding: 0,
    border: "none",
    background: "none",
    color: UIColors.medium,
    cursor: "pointer",
    ":hover": { color: UIColors.dark },
  },
});

interface NotificationControlsProps {
  dismissAllNotifications: () => void;
  /** Of each icon, a length. */
  size: string;
}

/** What can be done with all alerts at once. */
export const NotificationControls = ({
  dismissAllNotifications,
  size,
}: NotificationControlsProps) => {
  const { css } = kitStyleSheet;
  // Built at each render, as the size is a prop; the same length both ways makes the controls
  // square.
  const look = css(styles.control, { width: size, height: size });

  // The click is recorded first, so it counts even if the callback throws.
  const dismissAll = () => {
    ALERTS_DISMISS_ALL_CLICKED.track({});
    dismissAllNotifications();
  };

  return (
    <div className={css(styles.row)}>
      <Tooltip message="Dismiss All" placement="bottom">
        <button type="button" aria-label="Dismiss All" className={look} onClick={dismissAll}>
          <Icon icon="dismissAll" />
        </button>
      </Tooltip>
      <Tooltip message="Settings" placement="bottom">
        <Link
          href={addressOf.settings("alerts")}
          aria-label="Settings"
          className={look}
          onClick={() => ALERTS_SETTINGS_ICON_CLICKED.track({})}
        >
          <Icon icon="settings" />
        </Link>
      </Tooltip>
    </div>
  );
};
