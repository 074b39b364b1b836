import { Children, type ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone, wide } from "@/components/ro-ru/styles/mediaQueries";

const styles = kitStyleSheet.create({
  strip: {
    alignItems: "center",
    borderBottom: Borders.regular,
    borderTop: Borders.regular,
    display: "flex",
    flexWrap: "wrap",
    justifyContent: "space-around",
    margin: `${Spacing.small} 0`,
    padding: `${Spacing.small} 0`,
    textAlign: "center",
    [wide]: { flexWrap: "nowrap", justifyContent: "flex-start" },
    "@media print": { display: "none" },
  },
});

const equalShares = (figureCount: number) => ({
  [wide]: { "> *": { minWidth: `${100 / figureCount}%` } },
  // A phone has room for four in a line. Of more, none stands alone in the next one.
  ...(figureCount > 4 && { [phone]: { "> *": { flex: "0 0 33%" } } }),
});

/** A strip of headline figures above a list. */
export const PageSummary = ({ children }: { children: ReactNode }) => {
  const { shares } = kitStyleSheet.create({
    shares: equalShares(Children.toArray(children).length),
  });
  return <div className={kitStyleSheet.css(styles.strip, shares)}>{children}</div>;
};
