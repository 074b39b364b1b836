import { useState } from "react";
import { type NotificationsProps, withNotifications } from "@/collection/graphql/notifications";
import { getPopovers } from "./getPopovers";
import { NotificationPopovers } from "./NotificationPopovers";
import { useNextExpiry } from "./useNextExpiry";

interface PopoverSettings {
  /** How long after its creation an alert pops up, in milliseconds. */
  itemTTL?: number;
  /** The most alerts that pop up one by one. */
  rollupThreshold?: number;
}

/** Shows alerts that are only seconds old. Closing one hides it here and nowhere else. */
export const NotificationPopoverContainer = withNotifications(
  ({ data, itemTTL = 10_000, rollupThreshold = 5 }: PopoverSettings & NotificationsProps) => {
    const { notifications = [] } = data;
    const [dismissedIds, setDismissedIds] = useState<string[]>([]);
    useNextExpiry(notifications, itemTTL);

    const popovers = getPopovers(notifications, { dismissedIds, itemTTL, rollupThreshold });
    const exists = (id: string) => [...notifications, ...popovers].some((entry) => entry.id === id);
    if (!dismissedIds.every(exists)) setDismissedIds(dismissedIds.filter(exists));

    return (
      <NotificationPopovers
        notifications={popovers.filter(({ id }) => !dismissedIds.includes(id))}
        count={notifications.length}
        onDismiss={(id) => setDismissedIds([...dismissedIds, id])}
      />
    );
  },
);
