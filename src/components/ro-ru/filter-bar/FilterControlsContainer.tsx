import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, wide } from "@/components/ro-ru/styles/mediaQueries";

const { controls } = kitStyleSheet.create({
  controls: {
    display: "flex",
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.regular,
    minWidth: 0,
    // The search box gives way on a phone.
    "> form": { minWidth: 0 },
    [largeText]: { alignItems: "stretch", flexDirection: "column" },
    [wide]: { justifyContent: "flex-start" },
    "@media print": { display: "none" },
  },
});

/** The search box and filter button of a filter bar. */
export const FilterControlsContainer = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(controls)}>{children}</div>
);
