import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** The looks that every list's filter bar shares. */
export const filterBarStyles = kitStyleSheet.create({
  filterBar_controls: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    "@media (min-width: 60rem)": { justifyContent: "flex-start" },
    "@media print": { display: "none" },
  },
  filterBar_text: {
    margin: `0 ${Spacing.xsmall}`,
    fontWeight: Typography.weights.medium,
    whiteSpace: "nowrap",
  },
  hide_on_mobile: { "@media (max-width: 60rem)": { display: "none" } },
  /** For what stands in the window where the bar hides it. */
  narrowOnly: { "@media (min-width: 60.0625rem)": { display: "none" } },
});
