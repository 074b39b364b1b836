import { useSyncExternalStore } from "react";
import { screenWidths } from "@/lib/screenWidths";

export type ViewType = "desktop" | "mobile";

const onResize = (redraw: () => void) => {
  window.addEventListener("resize", redraw);
  return () => window.removeEventListener("resize", redraw);
};

const getViewType = (): ViewType =>
  window.matchMedia(screenWidths.narrow).matches ? "mobile" : "desktop";

/** Whether the page is laid out for a desktop or a phone, kept in step with the window's width. */
export const useViewType = (): ViewType => useSyncExternalStore(onResize, getViewType);
