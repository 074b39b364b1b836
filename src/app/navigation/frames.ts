import styled from "@emotion/styled";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { styleVars, type TransitionPhase } from "@/components/ro-ru/screen";

/** The row on top of a phone's page, which scrolls away with it. */
export const NavigationHeader = styled.header({
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  width: "100%",
  height: styleVars.phoneHeader_height,
  gap: Spacing.xsmall,
  padding: `${Spacing.xsmall} ${Spacing.regular}`,
  borderBottom: Borders.regular,
  // Beside large text the logo gives way.
  "& > a": { minWidth: 0 },
  "@media print": { display: "none" },
});

/** The frame of the side menu, below the banner if there is one. */
export const DesktopNavigationMenuContainer = styled.nav({
  position: "fixed",
  top: "var(--primary-banner-height, 0px)",
  bottom: 0,
  left: 0,
  zIndex: 200,
  display: "flex",
  flexDirection: "column",
  width: styleVars.mainMenuWidth_desktop,
  borderRight: Borders.regular,
  backgroundColor: UIColors.white,
  "@media print": { display: "none" },
});

/** The list of sections, which scrolls when the window is too low for it. */
export const DesktopMenuItems = styled.ul({
  flexGrow: 1,
  minHeight: 0,
  margin: 0,
  padding: `0 ${Spacing.small} ${Spacing.large}`,
  overflowY: "auto",
  listStyle: "none",
});

/** The name of a group of sections. */
export const DesktopMenuItemHeader = styled.li({
  padding: `${Spacing.medium} ${Spacing.small} ${Spacing.xsmall}`,
  color: UIColors.quiet,
  fontSize: Typography.sizes.sm,
  fontWeight: Typography.weights.bold,
  letterSpacing: "0.04em",
  textTransform: "uppercase",
});

/** What the phone's bar and drawer share: white boxes above the page, a little off its edges. */
const floatingPanel = {
  position: "fixed",
  left: Spacing.xsmall,
  zIndex: 3000,
  width: `calc(100% - ${Spacing.regular})`,
  border: Borders.regular,
  borderRadius: BorderRadius.xxlarge,
  backgroundColor: UIColors.white,
  boxShadow: `0 4px 16px ${UIColors.shadowTwo}`,
  "@media print": { display: "none" },
} as const;

/** The frame of the phone's bar. */
export const ResponsiveMenuContainer = styled.nav({
  ...floatingPanel,
  bottom: Spacing.small,
  display: "flex",
  justifyContent: "space-evenly",
  overflow: "hidden",
  // Some forms have their own buttons there.
  ".hideNavMenuMobile &": { display: "none" },
});

/** The frame of the phone's drawer, above the bar. It appears when it has been laid out. */
export const ResponsiveMenuDrawer = styled.nav<{ phase: TransitionPhase }>(({ phase }) => ({
  ...floatingPanel,
  bottom: Mixins.toRem(68),
  display: phase === "exited" ? "none" : "grid",
  gridTemplateColumns: "repeat(3, minmax(0, 1fr))",
  maxHeight: "calc(100% - 6rem)",
  padding: Spacing.xxsmall,
  overflowY: "auto",
  opacity: phase === "entered" ? 1 : 0,
}));
