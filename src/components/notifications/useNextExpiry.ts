import { useEffect } from "react";
import type { UserNotification } from "@/collection/graphql/notifications";
import { useForceUpdate } from "@/hooks";
import { getExpiry } from "./getPopovers";

/** Draws the component again when the next alert has popped up for long enough. */
export const useNextExpiry = (notifications: readonly UserNotification[], itemTTL: number) => {
  const redraw = useForceUpdate();
  useEffect(() => {
    const now = Date.now();
    const expiries = notifications.map((notification) => getExpiry(notification, itemTTL));
    const next = Math.min(...expiries.filter((expiry) => expiry > now));
    if (!Number.isFinite(next)) return;
    // A server whose clock runs ahead must not set a timer for days.
    const timer = setTimeout(redraw, Math.min(next - now, itemTTL));
    return () => clearTimeout(timer);
  });
};
