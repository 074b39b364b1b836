import { History } from "@/lib/history";
import type { MenuItem } from "./menuItems";
import { shouldShowBackButton } from "./shouldShowBackButton";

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
