import type { ReactNode } from "react";
import { Spacing, Variables } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { grid } = kitStyleSheet.create({
  grid: {
    alignItems: "start",
    display: "grid",
    gap: Spacing.regular,
    gridTemplateColumns: "minmax(0, 1fr)",
    [`@media (min-width: ${Variables.gridTheme.breakpoints.md}em)`]: {
      gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    },
  },
});

/** Lays note cards out: below each other, or two in a row where there is room. */
export const NoteGrid = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(grid)}>{children}</div>
);
