import { History } from "@/lib/history";
import type { MenuItem } from "./menuItems";

/** Tabs and years of one section: the way back from them leads nowhere else. */
const exceptions = [/^marketing\/\d{4}$/, /^prices\/(futures|local)$/i, /^settings\//i];

/** Whether the route is a page below a section's first one, from which phones lead back. */
const shouldShowBackButton = (route: string): boolean => {
  const path = route.replace(/^\//, "");
  return path.includes("/") && !exceptions.some((exception) => exception.test(path));
};

/** An activity that was opened from a field leads back to the field. */
const cameFromField = () =>
  /^activity\/\d/.test(History.fragment) && /^#?fields\/\d/.test(History.crumbs.at(-2) ?? "");

/** Which entry of the phone's bar gives its place to "Back", if any. */
export const getBackSlot = (
  bar: readonly MenuItem[],
  activeMenuItemId: string | undefined,
): MenuItem | undefined => {
  const { pathname, search } = History.parseCurrentUrl();
  if (!History.canGoBack() || !shouldShowBackButton(`${pathname}${search}`)) return undefined;
  const section = cameFromField() ? "fields" : activeMenuItemId;
  return bar.find(({ id }) => id === section) ?? bar.at(-1);
};
