/*
 * Holds the styles of the navigation's drop-down panel: an outer box that places and clips it, and
 * an inner one with the background, shadow and arrow. On narrow screens both are hidden unless
 * their `_mobile` rules are added, which hold just the differences and so need the base rules
 * beside them.
 */
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Spacing } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen/styleVars";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

/**
 * Makes a triangle that points up out of borders alone: no top border, clear sides, and a coloured
 * bottom one. The panel lays two over each other. The one behind is 18px wide from 27px to 45px
 * off the right edge, the one in front 16px wide from 28px to 44px, so both centre on 36px and a
 * thin edge of the darker one shows.
 */
const arrow = (halfWidth: number, height: number, color: string) => ({
  ...Mixins.beforeAfter,
  borderStyle: "solid",
  borderColor: `transparent transparent ${color}`,
  borderWidth: `0 ${halfWidth}px ${height}px`,
});

/** The drop-down panels of the navigation. */
export const navStyles = kitStyleSheet.create({
  menuContainerOuter: {
    position: "absolute",
    top: Spacing.xxxlarge,
    right: `-${Spacing.regular}`,
    zIndex: styleVars.userMenu_zIndex,
    width: "auto",
    height: 0,
    overflow: "hidden",
    padding: `0 ${Spacing.xsmall}`,
    backgroundColor: "transparent",
    [narrow]: { display: "none", padding: 0 },
  },
  menuContainerOuter_mobile: { [narrow]: { display: "block" } },
  menuContainer: {
    position: "relative",
    display: "flex",
    flexDirection: "column",
    justifyContent: "space-around",
    width: "auto",
    minWidth: Mixins.toRem(280),
    marginTop: Mixins.toRem(10),
    backgroundColor: styleVars.userMenu_backgroundColor,
    borderRadius: BorderRadius.medium,
    boxShadow: styleVars.userMenu_boxShadow,
    ":before": { ...arrow(9, 11.25, GreyColors.smoke90), top: -10, right: 27 },
    ":after": { ...arrow(8, 10, styleVars.userMenu_backgroundColor), top: -8, right: 28 },
    [narrow]: { display: "none", marginTop: 0 },
  },
  menuContainer_mobile: {
    [narrow]: {
      display: "block",
      width: "100%",
      height: "100%",
      marginTop: Mixins.toRem(10),
      backgroundColor: styleVars.userMenuMobile_backgroundColor,
      borderRadius: 0,
    },
  },
});
