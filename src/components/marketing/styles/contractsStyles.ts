import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** The looks of the contract editor. */
export const contractsStyles = kitStyleSheet.create({
  summaryHeading: { marginTop: 0 },
  /** The word between the two days of a pricing window. */
  betweenDates: { textAlign: "center" },
  helpText: Typography.helpText,
  notes: {
    maxWidth: "100em",
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.2,
  },
});
