import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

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
    "@media (max-width: 62.5em)": { paddingLeft: styleVars.mainMenuWidth_tablet },
    "@media (max-width: 30em)": {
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
