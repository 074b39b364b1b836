/*
 * Chooses between an error message, the empty state and the alerts, all inside a wrapper that
 * knows whether loading is under way. It neither loads nor changes anything: data and the dismiss
 * callback come from the caller and go on to the items.
 */
import type { NotificationsProps, UserNotification } from "@/collection/graphql/notifications";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NoNotifications } from "./NoNotifications";
import { NotificationItem } from "./NotificationItem";

const styles = kitStyleSheet.create({
  error: {
    margin: 0,
    padding: Spacing.regular,
    color: UIColors.red,
    textAlign: "center",
    whiteSpace: "normal",
  },
});

/**
 * Without a limit, slice gets undefined as its end and returns the whole list.
 */
interface NotificationListProps extends Pick<NotificationsProps, "data" | "dismissNotification"> {
  /** Shows only so many. */
  limit?: number;
}

/** The user's alerts, or what stands in their place while there are none to show. */
export const NotificationList = ({ data, dismissNotification, limit }: NotificationListProps) => {
  // The list is undefined when nothing could be loaded; the default lets the rest treat it as
  // empty.
  const { notifications = [], loading, error } = data;
  const isEmpty = !notifications.length;
  const drawItem = (notification: UserNotification) => (
    <NotificationItem key={notification.id} {...{ notification, dismissNotification }} />
  );

  // An error doesn't hide alerts that are already there, it stands above them.
  return (
    <LoadingWrapper isLoading={loading} loadingText="Loading your alerts...">
      {error && (
        <p role="alert" className={kitStyleSheet.css(styles.error)}>
          An unexpected error occurred. Please try again later.
        </p>
      )}
      {isEmpty && !error && <NoNotifications />}
      {notifications.slice(0, limit).map(drawItem)}
    </LoadingWrapper>
  );
};
