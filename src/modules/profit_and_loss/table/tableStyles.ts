import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";

const cell = { padding: `${Spacing.small} ${Spacing.xsmall}` };
/** Lines part the rows where there is room, and on paper. */
const line = {
  [wide]: { borderBottom: Borders.light },
  "@media print": { borderBottom: Borders.regular },
};

/** The look of the tables of profit and loss. */
export const tableStyles = kitStyleSheet.create({
  scroller: {
    ...Mixins.scrollSideways,
    overflowAnchor: "none",
    // A scrolling box can't be parted, and would push the whole table on to the next sheet.
    "@media print": { background: "none", overflow: "visible" },
  },
  summaryTable: {
    borderCollapse: "collapse",
    margin: 0,
    width: "100%",
    "@media print": {
      "& a, & button": { color: "inherit" },
      "& tr": { breakInside: "avoid" },
      // Nobody has to hit a row of paper with a finger.
      "& td, & th": {
        fontSize: Typography.sizes.sm,
        padding: `${Spacing.xxxsmall} ${Spacing.xxsmall}`,
        ":first-child": { paddingLeft: 0 },
        ":last-child": { paddingRight: 0 },
      },
    },
  },
  screenOnly: { "@media print": { display: "none" } },
  tableTitleRow: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    justifyContent: "space-between",
    textTransform: "none",
  },
  titleCell: { ...line, padding: `0 0 ${Spacing.small}` },
  tableHead: {
    ...cell,
    ...line,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    textTransform: "uppercase",
    whiteSpace: "nowrap",
  },
  tableData: {
    ...cell,
    ...line,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    whiteSpace: "nowrap",
  },
  leftAlignedText: {
    minWidth: "5rem",
    overflowWrap: "anywhere",
    paddingLeft: 0,
    textAlign: "left",
    whiteSpace: "normal",
  },
  rightAlignedText: { textAlign: "right", ":last-child": { paddingRight: 0 } },
  pointer: { cursor: "pointer", ":hover": { backgroundColor: GreyColors.smoke99 } },
  sortButton: {
    background: "none",
    border: "none",
    cursor: "inherit",
    fontWeight: "inherit",
    padding: 0,
    textAlign: "inherit",
    textTransform: "inherit",
    // Where a table goes on on another sheet, its headings are printed again, but no buttons.
    "@media print": { display: "contents" },
  },
  helpText: { alignItems: "center", display: "inline-flex", gap: Spacing.xsmall },
  missing: { color: UIColors.quiet },
});
