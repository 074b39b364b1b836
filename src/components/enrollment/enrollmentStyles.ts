/*
 * Holds the styles that the enrolment components have in common. Some are made to be combined,
 * with the base first: `choice` gets `chosen` on top when it is selected, and `box` gets `fields`
 * for the list of fields. The second then changes just a part of the first.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

/**
 * `border-box` counts padding and border within the height, so a `box` stays 38.5rem high with or
 * without the padding of `form`. `chosen` replaces only the colour of this border, so marking a
 * choice moves nothing.
 */
const frame = {
  border: Borders.regular,
  borderRadius: BorderRadius.medium,
  boxSizing: "border-box",
} as const;

/** The looks that the programmes of all partners share. */
export const enrollmentStyles = kitStyleSheet.create({
  heading: {
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.3,
  },
  copy: { fontSize: Typography.sizes.lg, lineHeight: 1.5 },
  blueText: { color: UIColors.primary, fontWeight: Typography.weights.medium },
  steps: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    textTransform: "uppercase",
  },
  columns: {
    display: "grid",
    gap: Spacing.large,
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    [narrow]: { gridTemplateColumns: "minmax(0, 1fr)" },
  },
  choice: { ...frame, padding: Spacing.regular },
  chosen: { backgroundColor: GreyColors.smoke97, borderColor: UIColors.primary },
  // Both columns end on one line, however long their headings are.
  box: { ...frame, height: "38.5rem", marginTop: "auto", overflowY: "auto" },
  form: { padding: Spacing.regular, [narrow]: { height: "auto" } },
  // The page must be easy to scroll past.
  fields: { [narrow]: { height: "auto", maxHeight: "70vh" } },
});
