import { type NotificationsProps, withNotifications } from "@/collection/graphql/notifications";
import { DropDown } from "@/components/ro-ru/dropdown";
import { Link } from "@/components/ro-ru/link";
import { useViewType } from "@/hooks";
import { ALERTS_VIEW_ALL_CLICKED } from "@/lib/metrics";
import { NotificationIcon } from "./NotificationIcon";
import { NotificationPanel } from "./NotificationPanel";

/** The bell: on a desktop it opens the latest alerts, on a phone the page with all of them. */
export const NotificationMenu = withNotifications((props: NotificationsProps) => {
  const isDesktop = useViewType() === "desktop";
  const count = props.data.notifications?.length;

  if (!isDesktop) {
    return (
      <Link href="/#alerts" onClick={() => ALERTS_VIEW_ALL_CLICKED.track({})}>
        <NotificationIcon count={count} />
      </Link>
    );
  }
  return (
    <DropDown width={360} height={500} offset={24} target={<NotificationIcon count={count} />}>
      <NotificationPanel {...props} />
    </DropDown>
  );
});
