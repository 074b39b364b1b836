/*
 * Draws the phone's menus from the lists of `useMenuItems` and keeps the drawer's open flag in
 * `useMenuState`, which also closes it on Escape or a new address. Clicks in the bar and in the
 * drawer both run through `follow`, which tells by the id whether to toggle the drawer, go back or
 * let the link open. The drawer stays in the page until its phase is "exited", so that closing can
 * be animated.
 */
import type { MouseEvent } from "react";
import { useMenuState } from "@/app/hooks";
import { type MenuItem, useMenuItems } from "@/app/menu";
import { Toolbar } from "@/app/toolbar";
import { MediaAware } from "@/components/ra-di";
import { Logo } from "@/components/ro-ru/logo";
import { NavigationScreen, useTransitionPhase } from "@/components/ro-ru/screen";
import { History } from "@/lib/history";
import { NavigationHeader, ResponsiveMenuContainer, ResponsiveMenuDrawer } from "./frames";
import { ResponsiveMenuItem } from "./ResponsiveMenuItem";

/** The menus of phones: a header, a bar at the foot of the screen, and a drawer for all else. */
export const ResponsiveMenu = () => {
  const { activeMenuItemId, mainMenuItems, drawerItems } = useMenuItems();
  const [isDrawerOpen, setDrawerOpen] = useMenuState();
  const phase = useTransitionPhase(isDrawerOpen);
  const closeDrawer = () => setDrawerOpen(false);

  const follow = (event: MouseEvent, { id, onClick }: MenuItem) => {
    onClick?.();
    // "More" toggles the drawer. Any other entry closes it, even one for the address already
    // shown, where no `hashchange` would do so.
    setDrawerOpen(id === "more" && !isDrawerOpen);
    // Both entries have "#" as their address; without this the browser would follow it and leave
    // the current page's address.
    if (id === "more" || id === "back") event.preventDefault();
    if (id === "back") History.back();
  };

  const propertiesOf = (item: MenuItem) => ({
    href: item.href,
    icon: item.icon,
    title: item.titleAbbr ?? item.title,
    // Binds the item to the handler, since `follow` needs its id and its own `onClick` besides the
    // event.
    onClick: (event: MouseEvent) => follow(event, item),
  });

  return (
    <MediaAware media="mobile">
      <NavigationHeader>
        <Logo size="sm" />
        <Toolbar />
      </NavigationHeader>
      <ResponsiveMenuContainer id="mobileMenuContainer" aria-label="Main menu">
        {mainMenuItems.map((item) => (
          <ResponsiveMenuItem
            key={item.id}
            {...propertiesOf(item)}
            active={item.id === activeMenuItemId || item.id === "back"}
            aria-expanded={item.id === "more" ? isDrawerOpen : undefined}
            boldTitles
            width="20%"
            height="3.5rem"
          />
        ))}
      </ResponsiveMenuContainer>
      {phase !== "exited" && (
        <>
          <ResponsiveMenuDrawer phase={phase} aria-label="More sections">
            {drawerItems.map((item) => (
              <ResponsiveMenuItem
                key={item.id}
                {...propertiesOf(item)}
                active={item.id === activeMenuItemId}
                height="4rem"
              />
            ))}
          </ResponsiveMenuDrawer>
          <NavigationScreen state={phase} onClick={closeDrawer} />
        </>
      )}
    </MediaAware>
  );
};
