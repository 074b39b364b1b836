import { useSyncExternalStore } from "react";
import { screenWidths } from "@/lib/screenWidths";

export type ViewType = "desktop" | "mobile";

const onResize = (redraw: () => void) => {
  window.addEventListener("resize", redraw);
  return () => window.removeEventListener("resize", redraw);
};

/** Whether the window fits a media query, kept in step with its size. */
export const useMediaQuery = (query: string): boolean =>
  useSyncExternalStore(onResize, () => window.matchMedia(query).matches);

/** Whether the page is laid out for a desktop or a phone, kept in step with the window's width. */
export const useViewType = (): ViewType =>
  useMediaQuery(screenWidths.narrow) ? "mobile" : "desktop";
