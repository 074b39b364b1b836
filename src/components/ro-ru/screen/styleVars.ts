import type { CSSProperties } from "react";
import { ColorPalette, GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins } from "@/components/ro-ru/constants";
import type { TransitionPhase } from "./TransitionPhase";

const menuTransitionDuration = 250;

const userMenuTransitionStyles: Record<TransitionPhase, CSSProperties> = {
  entering: { height: 0 },
  entered: { height: "auto" },
  exiting: { height: 0 },
  exited: { height: 0 },
};

const screenTransitionStyles: Record<TransitionPhase, CSSProperties> = {
  entering: { display: "block", opacity: 0 },
  entered: { display: "block", opacity: 1 },
  exiting: { display: "block", opacity: 0 },
  exited: { display: "none", opacity: 0 },
};

/** Sizes, layers and phases that the navigation, its menus and the page share. */
export const styleVars = {
  mainMenuWidth_desktop: Mixins.toRem(272),
  mainMenuWidth_tablet: Mixins.toRem(82),
  header_height: Mixins.toRem(68),
  /** Belongs to the row with the logo on top of a phone's page. */
  phoneHeader_height: Mixins.toRem(57),
  header_color: UIColors.regular,
  header_backgroundColor: UIColors.white,
  userMenu_zIndex: 3000,
  userMenu_linkColor: UIColors.primary,
  userMenu_backgroundColor: UIColors.white,
  userMenu_dividerColor: GreyColors.smoke90,
  userMenu_boxShadow: `0 2px 4px 0 rgba(0,0,0,0.15), inset 0 0 0 1px ${GreyColors.smoke90}`,
  userMenuMobile_backgroundColor: ColorPalette["almost-white"],
  screenOverlay_zIndex: 2000,
  screenOverlayMobile_zIndex: 500,
  screenOverlay_color: "rgba(0, 0, 0, 0.35)",
  /** Milliseconds of one opening or closing phase. */
  menuTransitionDuration,
  userMenuDefaultStyle: {
    height: 0,
    transition: `height ${menuTransitionDuration}ms ease-in-out`,
    // Lets the height grow to "auto" where the browser can.
    interpolateSize: "allow-keywords",
  } satisfies CSSProperties,
  userMenuTransitionStyles,
  screenDefaultStyle: {
    display: "none",
    transition: "display 1ms, opacity 200ms",
    transitionDelay: "100ms",
    transitionTimingFunction: "ease-in-out",
  } satisfies CSSProperties,
  screenTransitionStyles,
};
