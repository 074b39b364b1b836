import { useSyncExternalStore } from "react";

export type ViewType = "desktop" | "mobile";

const onResize = (redraw: () => void) => {
  window.addEventListener("resize", redraw);
  return () => window.removeEventListener("resize", redraw);
};

const getViewType = (): ViewType =>
  window.matchMedia("(min-width: 1001px)").matches ? "desktop" : "mobile";

/** Whether the page is laid out for a desktop or a phone, kept in step with the window's width. */
export const useViewType = (): ViewType => useSyncExternalStore(onResize, getViewType);
