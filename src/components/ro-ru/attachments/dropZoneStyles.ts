/*
 * Styles the upload pane as a dashed box with an invisible input stretched over it. The zone's
 * relative position is what holds that input within the box.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Shared by hover, focus and the class set during a drag, so that all three look the same.
 */
const targeted = { backgroundColor: GreyColors.smoke97, borderColor: UIColors.primary };

/**
 * The fixed height is left out on mobile, where the zone's minimum of 8rem holds.
 */
export const dropZoneStyles = kitStyleSheet.create({
  zone: {
    alignItems: "center",
    border: Borders.dashed,
    borderRadius: BorderRadius.medium,
    cursor: "pointer",
    display: "flex",
    flexDirection: "column",
    gap: Spacing.xsmall,
    justifyContent: "center",
    minHeight: "8rem",
    padding: Spacing.regular,
    position: "relative",
    textAlign: "center",
    ":focus-within": targeted,
    ":hover": targeted,
  },
  high: { height: 300 },
  targeted,
  title: { fontSize: Typography.sizes.lg, fontWeight: Typography.weights.medium },
  hint: { color: UIColors.quiet },
  problem: { color: UIColors.red, overflowWrap: "anywhere" },
  // Over the whole zone: it takes clicks, keys and dropped files by itself.
  input: { cursor: "pointer", inset: 0, opacity: 0, position: "absolute", width: "100%" },
});
