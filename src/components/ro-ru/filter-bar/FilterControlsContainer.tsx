import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { controls } = kitStyleSheet.create({
  controls: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.regular,
    "@media (min-width: 62.5em)": { justifyContent: "flex-start" },
    "@media print": { display: "none" },
  },
});

/** The search box and filter button of a filter bar. */
export const FilterControlsContainer = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(controls)}>{children}</div>
);
