/*
 * Draws the side menu as one flat list in which the sections of each group follow their heading.
 * `useMenuItems` supplies the groups, already filtered for the farm, and the id of the active
 * section, which is compared with each entry to mark it. The logo stands outside the list, so it
 * stays in place while the list scrolls.
 */
import { Fragment } from "react";
import { useMenuItems } from "@/app/menu";
import { MediaAware } from "@/components/ra-di";
import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { Logo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DesktopMenuItem } from "./DesktopMenuItem";
import { DesktopMenuItemHeader, DesktopMenuItems, DesktopNavigationMenuContainer } from "./frames";

/**
 * `flexShrink: 0` keeps the logo at its full height in the menu's column when the window is low.
 */
const styles = kitStyleSheet.create({
  // Its rule is in line with the one under the page's header.
  logo: {
    flexShrink: 0,
    height: Mixins.toRem(76),
    padding: `${Spacing.medium} ${Spacing.medium} 0`,
    borderBottom: Borders.regular,
  },
});

/** The side menu of desktops. */
export const DesktopMenu = () => {
  const { activeMenuItemId, zuvu, revenue, expenses } = useMenuItems();
  // The keys are the headings, and their order here is the order on the screen.
  const groups = { Zuvu: zuvu, Revenue: revenue, Expenses: expenses };

  return (
    <MediaAware media="desktop">
      <DesktopNavigationMenuContainer aria-label="Main menu">
        <div className={kitStyleSheet.css(styles.logo)}>
          <Logo />
        </div>
        <DesktopMenuItems>
          {Object.entries(groups).map(([name, items]) => (
            <Fragment key={name}>
              <DesktopMenuItemHeader>{name}</DesktopMenuItemHeader>
              {items.map(({ id, href, icon, title, onClick }) => (
                <DesktopMenuItem
                  key={id}
                  active={id === activeMenuItemId}
                  {...{ href, icon, title, onClick }}
                />
              ))}
            </Fragment>
          ))}
        </DesktopMenuItems>
      </DesktopNavigationMenuContainer>
    </MediaAware>
  );
};
