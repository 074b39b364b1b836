/*
 * Centres its children in a column and decides how much of the window they take. With neither prop
 * set, the box is at least as high as the window and has no padding.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow, phone } from "@/components/ro-ru/styles/mediaQueries";

/**
 * On a phone `padding` replaces the left indent as well: the header's height above,
 * `Spacing.medium` at the sides, nothing below. It stands last because, of rules with equal
 * weight, the later one wins.
 */
const styles = kitStyleSheet.create({
  container: {
    boxSizing: "border-box",
    display: "flex",
    flexDirection: "column",
    alignItems: "center",
    justifyContent: "center",
    height: "100%",
    textAlign: "center",
  },
  fullWindow: { minHeight: "100vh" },
  pad: {
    paddingLeft: styleVars.mainMenuWidth_desktop,
    [narrow]: { paddingLeft: styleVars.mainMenuWidth_tablet },
    [phone]: {
      padding: `${styleVars.header_height} ${Spacing.medium} 0`,
    },
  },
});

export type ErrorContainerProps = {
  /** Only as high as its content needs, not as the window. */
  compact?: boolean;
  /** Leaves room for the application's menus. */
  pad?: boolean;
};

export const ErrorContainer = ({
  children,
  compact = false,
  pad = false,
}: ErrorContainerProps & { children: ReactNode }) => (
  <div
    className={kitStyleSheet.css(
      styles.container,
      !compact && styles.fullWindow,
      pad && styles.pad,
    )}
  >
    {children}
  </div>
);
