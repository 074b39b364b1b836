import { useEffect } from "react";
import { useForceUpdate } from "@/hooks";

const MINUTE = 60_000;

/** Draws the component again with each full minute of the clock. */
export const useMinuteClock = (): void => {
  const redraw = useForceUpdate();
  useEffect(() => {
    const timer = setTimeout(redraw, MINUTE - (Date.now() % MINUTE));
    return () => clearTimeout(timer);
  });
};
