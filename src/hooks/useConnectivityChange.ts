import { useEffect, useState, useSyncExternalStore } from "react";
import { useWindow } from "./useWindow";

const onNetworkChange = (redraw: () => void) => {
  window.addEventListener("online", redraw);
  window.addEventListener("offline", redraw);
  return () => {
    window.removeEventListener("online", redraw);
    window.removeEventListener("offline", redraw);
  };
};

/**
 * Whether the program is online. Short drops stay hidden: going offline is told only after
 * `delayMs` without a connection, coming back at once.
 */
export const useConnectivityChange = (delayMs = 5000): boolean => {
  const { navigator } = useWindow();
  const isOnline = useSyncExternalStore(onNetworkChange, () => navigator.onLine);
  const [reported, setReported] = useState(isOnline);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection counts; a changed delay restarts nothing
  useEffect(() => {
    if (isOnline === reported) return;
    if (isOnline || delayMs <= 0) {
      setReported(isOnline);
      return;
    }
    const timer = setTimeout(() => setReported(navigator.onLine), delayMs);
    return () => clearTimeout(timer);
  }, [isOnline]);

  return reported;
};
