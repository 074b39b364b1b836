/*
 * Draws a small round span filled with the given colour; it doesn't shrink when a long name shares
 * its flex line.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { dot } = kitStyleSheet.create({
  dot: {
    borderRadius: "50%",
    display: "inline-block",
    flex: "none",
    height: Spacing.xsmall,
    width: Spacing.xsmall,
  },
});

/** Marks a crop by its colour. */
export const ColorDot = ({ color }: { color: string }) => (
  <span className={kitStyleSheet.css(dot)} style={{ backgroundColor: color }} />
);
