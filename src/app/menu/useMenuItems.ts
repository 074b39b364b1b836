/*
 * Combines the address, the farm's features and `menuGroups` into lists that the desktop and phone
 * menus can draw as they are. The active entry and the "Back" slot are read from the address while
 * drawing, not kept in state, so each hash change has to force a redraw.
 */
import { useEffect } from "react";
import { useCurrentEnterprise, useForceUpdate, useWindow } from "@/hooks";
import { History } from "@/lib/history";
import { getBackSlot } from "./getBackSlot";
import { menuGroups } from "./menuGroups";
import { backItem, type MenuItem, menuItems } from "./menuItems";

/** Draws the component again with each move to another address. */
const useAddress = () => {
  const page = useWindow();
  const redraw = useForceUpdate();
  useEffect(() => {
    page.addEventListener("hashchange", redraw);
    return () => page.removeEventListener("hashchange", redraw);
  }, [page, redraw]);
};

const getActiveItem = (): MenuItem | undefined => {
  // "/Fields/12" splits into "", "Fields" and "12", which gives "fields" and so finds "#fields".
  const page = History.parseCurrentUrl().pathname.split("/")[1]?.toLowerCase();
  return menuItems.find(({ href }) => href.slice(1) === page);
};

/** What the menus show for this farm at this address. */
export const useMenuItems = () => {
  useAddress();
  const features = useCurrentEnterprise().currentEnterprise?.features ?? [];
  const listed = menuItems.filter(({ feature }) => !feature || features.includes(feature));
  // Keeps the order of the ids. An id that isn't listed for this farm yields an empty array, which
  // `flatMap` drops without a gap.
  const listItems = (ids: readonly string[]) =>
    ids.flatMap((id) => listed.find((item) => item.id === id) ?? []);

  const activeMenuItemId = getActiveItem()?.id;
  const bar = listItems(menuGroups.mobileBar);
  // Either an entry of `bar` itself or undefined, so comparing by identity below is enough.
  const backSlot = getBackSlot(bar, activeMenuItemId);

  return {
    activeMenuItemId,
    mainMenuItems: bar.map((item) => (item === backSlot ? backItem : item)),
    drawerItems: listItems(menuGroups.mobileDrawer),
    zuvu: listItems(menuGroups.zuvu),
    revenue: listItems(menuGroups.revenue),
    expenses: listItems(menuGroups.expenses),
  };
};
