/*
 * Takes notices from the channel and keeps at most one on screen. A fired notice passes through
 * tell into the throttled show, which sets the toast state; one effect mirrors that state into
 * standingToast and starts the timer that ends it. A settled event takes its own notice down and
 * lets a waiting one through early.
 */
import { throttle } from "lodash-es";
import { useCallback, useEffect, useState } from "react";
import { useEventChannel } from "@/lib/channel";
import { type Notice, type ShownToast, standingToast } from "./standingToast";
import { Toast } from "./Toast";

const displayTime = 5000;
/** A little longer than a toast shows, so that two are told apart. */
const throttleWindow = displayTime + 100;

const statusOfEvent = { error: "error", success: "success", warn: "warning" } as const;

/** Shows the notices fired on channel "toast", one at a time. */
export const ToastHost = () => {
  const channel = useEventChannel("toast");
  const [toast, setToast] = useState(standingToast.current);

  // Clears only the toast it was given, so a late dismissal can't remove a newer one.
  const clear = useCallback(
    (shown: ShownToast) => setToast((current) => (current === shown ? null : current)),
    [],
  );

  useEffect(() => {
    standingToast.current = toast;
    if (!toast) return;
    const timer = setTimeout(() => clear(toast), displayTime);
    return () => clearTimeout(timer);
  }, [toast, clear]);

  useEffect(() => {
    const settled = new WeakSet<Notice>();
    let latest = standingToast.current?.notice;
    let waiting: ShownToast | null = null;
    // The first call runs at once and later ones within the window collapse into the last: of
    // notices at 0, 1000 and 2000 ms, the second is never shown and the third appears at about
    // 5100.
    const show = throttle((next: ShownToast) => {
      waiting = null;
      if (settled.has(next.notice)) return;
      latest = next.notice;
      setToast(next);
    }, throttleWindow);
    const tell = (next: ShownToast) => {
      waiting = next;
      show(next);
    };

    const unsubscribe = Object.entries(statusOfEvent).map(([event, status]) =>
      channel.on(event, (notice: Notice) => tell({ notice, status })),
    );
    const settle = (notice: Notice) => {
      settled.add(notice);
      setToast((current) => (current?.notice === notice ? null : current));
      if (latest !== notice) return;
      // Its time is free: who tries again is told at once how that went.
      show.cancel();
      // The cancel also dropped the queued call, so the waiting notice has to be told again.
      if (waiting && !settled.has(waiting.notice)) tell(waiting);
    };
    unsubscribe.push(channel.on("settled", settle));
    return () => {
      for (const stopListening of unsubscribe) stopListening();
      show.cancel();
    };
  }, [channel]);

  if (!toast) return null;
  return (
    <Toast message={toast.notice.message} status={toast.status} onDismiss={() => clear(toast)} />
  );
};
