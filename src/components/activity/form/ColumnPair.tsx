import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

const { pair } = kitStyleSheet.create({
  pair: {
    // A label that takes two lines leaves the controls side by side.
    alignItems: "end",
    display: "grid",
    gap: `0 ${Spacing.regular}`,
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    // Large text needs a row each.
    [phone]: {
      columnGap: Spacing.xsmall,
      gridTemplateColumns: "repeat(auto-fit, minmax(8rem, 1fr))",
    },
  },
});

/** Two form rows side by side. */
export const ColumnPair = ({ children }: { children: ReactNode }) => (
  <div className={kitStyleSheet.css(pair)}>{children}</div>
);
