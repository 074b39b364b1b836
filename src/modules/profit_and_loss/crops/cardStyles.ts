import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const caption = {
  color: UIColors.quiet,
  fontSize: Typography.sizes.sm,
  fontWeight: Typography.weights.regular,
  textTransform: "uppercase",
} as const;

/** Beside the menu there is no room for a name and its figures, which then stand below it. */
const small = "@media screen and (max-width: 70em)";

/** The look of a card that is parted into several. */
export const cardStyles = kitStyleSheet.create({
  cropSummaryCard: {
    borderRadius: 0,
    borderTop: "none",
    breakInside: "avoid",
    "@media print": { padding: `${Spacing.xsmall} ${Spacing.small}` },
    ":first-child": {
      borderTop: Borders.regular,
      borderTopLeftRadius: BorderRadius.large,
      borderTopRightRadius: BorderRadius.large,
      // A name at the foot of a sheet would stand alone.
      breakAfter: "avoid",
    },
    ":last-child": {
      borderBottomLeftRadius: BorderRadius.large,
      borderBottomRightRadius: BorderRadius.large,
      // A crop may grow on more fields than a sheet has room for.
      breakInside: "auto",
    },
  },
  header: {
    alignItems: "center",
    display: "flex",
    [small]: { flexWrap: "wrap" },
  },
  name: { flex: "1 1 8rem", minWidth: 0 },
  boldVerticalStack: {
    display: "flex",
    flexDirection: "column",
    fontWeight: Typography.weights.medium,
    gap: Spacing.xxsmall,
  },
  cropSummaryHeaderName: {
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
    margin: 0,
    overflowWrap: "anywhere",
  },
  cropSummaryHeaderNumber: { fontSize: Typography.sizes.rg, whiteSpace: "nowrap" },
  cropSummaryHeaderSubtext: caption,
  metricContainer: {
    borderRight: Borders.regular,
    display: "flex",
    gap: Spacing.large,
    marginRight: Spacing.regular,
    paddingRight: Spacing.large,
    textAlign: "right",
    [small]: {
      borderRight: "none",
      justifyContent: "space-between",
      margin: `${Spacing.regular} 0 0`,
      order: 1,
      padding: 0,
      width: "100%",
    },
    "@media print": { borderRight: "none", gap: Spacing.regular, margin: 0, padding: 0 },
  },
  toggleButton: { "@media print": { display: "none" } },
  lightText: { color: UIColors.quiet, fontWeight: Typography.weights.regular },
});
