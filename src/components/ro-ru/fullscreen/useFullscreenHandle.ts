import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from "react";

/** Shows one element on the device's whole screen. */
export type FullscreenHandle = {
  /** Whether the element fills the screen now. */
  active: boolean;
  /** The browser allows it only within a click or key press. */
  enter: () => Promise<void>;
  exit: () => Promise<void>;
  element?: RefObject<HTMLDivElement | null>;
};

/** A handle for one `FullscreenContainer`. */
export const useFullscreenHandle = (): FullscreenHandle => {
  const element = useRef<HTMLDivElement | null>(null);
  const [active, setActive] = useState(false);

  useEffect(() => {
    const update = () =>
      setActive(Boolean(element.current) && document.fullscreenElement === element.current);
    document.addEventListener("fullscreenchange", update);
    return () => document.removeEventListener("fullscreenchange", update);
  }, []);

  const enter = useCallback(async () => {
    await element.current?.requestFullscreen();
  }, []);

  const exit = useCallback(async () => {
    if (document.fullscreenElement === element.current) await document.exitFullscreen();
  }, []);

  return useMemo(() => ({ active, enter, exit, element }), [active, enter, exit]);
};
