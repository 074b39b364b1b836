import { useEffect, useEffectEvent, useRef } from "react";
import { History } from "@/lib/history";

/**
 * Asks also those who leave by the browser's own buttons or by a swipe. The address has changed by
 * then, but the screen stays until they have answered. `ask` rejects when they want to stay.
 * Returns a function that lets them go.
 */
export const useLeaveGuard = (isUnsaved: boolean, ask: () => Promise<void>) => {
  const askFirst = useEffectEvent(ask);
  const release = useRef(() => {});

  useEffect(() => {
    if (!isUnsaved) return;
    const { hash } = window.location;
    const { fragment } = History;
    const guard = new AbortController();
    release.current = () => guard.abort();
    let isAsking = false;

    const goOn = () => {
      guard.abort();
      window.dispatchEvent(new HashChangeEvent("hashchange"));
    };
    const stay = () => {
      isAsking = false;
      window.location.hash = hash;
    };
    const hold = (event: Event) => {
      const isMovedByProgram = History.fragment !== fragment;
      if (window.location.hash === hash || isMovedByProgram) return;
      event.stopImmediatePropagation();
      if (isAsking) return;
      isAsking = true;
      askFirst().then(goOn, stay);
    };

    window.addEventListener("hashchange", hold, { capture: true, signal: guard.signal });
    return () => guard.abort();
  }, [isUnsaved]);

  return () => release.current();
};
