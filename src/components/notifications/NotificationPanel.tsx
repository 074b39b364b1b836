/*
 * Puts a header with the controls for all alerts, a shortened list and a link to the full page
 * under one another. It keeps no state: the data and both callbacks are passed through, one
 * dismissing a single alert from the list, the other all of them from the header.
 */
import type { NotificationsProps } from "@/collection/graphql/notifications";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ALERTS_VIEW_ALL_CLICKED } from "@/lib/metrics";
import { NotificationControls } from "./NotificationControls";
import { NotificationList } from "./NotificationList";

/**
 * Only the list scrolls, so the header and the footer stay in view however long the alerts are.
 */
const styles = kitStyleSheet.create({
  header: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    padding: `${Spacing.regular} ${Spacing.medium}`,
    borderBottom: Borders.regular,
  },
  title: { margin: 0, fontSize: Typography.sizes.lg },
  list: { maxHeight: Mixins.toRem(350), padding: `0 ${Spacing.medium}`, overflowY: "auto" },
  footer: {
    display: "block",
    padding: Spacing.small,
    borderTop: Borders.regular,
    textAlign: "center",
  },
});

/**
 * An eleventh alert is left to the page behind the footer's link.
 */
const SHOWN_ALERTS = 10;

/** The latest alerts, under the bell. */
export const NotificationPanel = ({
  data,
  dismissNotification,
  dismissAllNotifications,
}: NotificationsProps) => {
  const { css } = kitStyleSheet;
  // The footer appears from the first alert on, not only above the limit. Boolean is needed there
  // because React would print a bare length of 0 as text.
  return (
    <>
      <header className={css(styles.header)}>
        <h2 className={css(styles.title)}>Alerts</h2>
        <NotificationControls {...{ dismissAllNotifications }} size={Spacing.medium} />
      </header>
      <div className={css(styles.list)}>
        <NotificationList {...{ data, dismissNotification }} limit={SHOWN_ALERTS} />
      </div>
      {Boolean(data.notifications?.length) && (
        <Link
          href="/#alerts"
          className={css(styles.footer)}
          onClick={() => ALERTS_VIEW_ALL_CLICKED.track({})}
        >
          View all alerts
        </Link>
      )}
    </>
  );
};
