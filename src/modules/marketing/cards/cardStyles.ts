import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

/** The looks that the parts of crop cards share. */
export const cardStyles = kitStyleSheet.create({
  header: {
    display: "flex",
    alignItems: "baseline",
    justifyContent: "space-between",
    gap: Spacing.small,
    paddingBottom: Spacing.small,
    borderBottom: Borders.regular,
    [largeText]: { flexWrap: "wrap" },
  },
  title: {
    margin: 0,
    fontSize: Mixins.toRem(24),
    fontWeight: Typography.weights.medium,
    lineHeight: 1.2,
    overflowWrap: "anywhere",
    "@media (max-width: 85.714rem)": { fontSize: Mixins.toRem(20) },
    "@media (max-width: 34.285rem)": { fontSize: Mixins.toRem(16) },
  },
  /** A heading above a bar. */
  barTitle: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xxsmall,
    margin: 0,
    color: UIColors.quiet,
    fontSize: "1rem",
    fontWeight: Typography.weights.regular,
    textTransform: "uppercase",
  },
  /** A label and its figure. */
  row: { padding: `${Spacing.xxsmall} 0`, borderBottom: Borders.regular, lineHeight: "2em" },
  lastRow: { borderBottom: "none" },
  irrigated: {
    color: UIColors.blue,
    fontSize: Typography.sizes.sm,
    textTransform: "uppercase",
  },
  underlined: { textDecoration: "underline" },
  emphasised: { fontWeight: Typography.weights.medium },
});
