import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { grid } = kitStyleSheet.create({
  grid: {
    display: "grid",
    gap: Spacing.large,
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    "@media (max-width: 1200px)": { gridTemplateColumns: "minmax(0, 1fr)" },
  },
});

/** Cards in two equal columns, or in one where there is little room. */
export const CardGrid = ({ children }: { children: ReactNode }) => (
  <div className={kitStyleSheet.css(grid)}>{children}</div>
);
