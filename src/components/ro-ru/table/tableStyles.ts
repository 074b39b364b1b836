import type { MouseEvent } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleInput } from "@/components/ro-ru/styles/kitStyleSheet";

const LINE = "solid hsl(216, 11%, 91%)";

export const tableStyles = kitStyleSheet.create({
  scroller: {
    ...Mixins.scrollSideways,
    // Long bodies keep the view steady; a browser that does so too would undo the scrolling.
    overflowAnchor: "none",
    width: "100%",
    // Nobody can scroll on paper: the browser makes the page as small as the widest table needs.
    "@media print": { background: "none", overflow: "visible" },
  },
  table: {
    borderCollapse: "collapse",
    borderSpacing: 0,
    color: UIColors.regular,
    fontWeight: Typography.weights.medium,
    margin: `0 0 ${Spacing.large}`,
    verticalAlign: "middle",
    width: "100%",
    "@media print": { "& tr": { breakInside: "avoid" } },
  },
  cell: {
    color: UIColors.regular,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    padding: Spacing.regular,
    textAlign: "left",
    verticalAlign: "middle",
    "@media print": { fontSize: Typography.sizes.sm, padding: Spacing.xsmall },
    ":first-of-type": { paddingLeft: 0, whiteSpace: "nowrap" },
    ":last-of-type": { paddingRight: 0 },
  },
  headerCell: {
    borderBottom: `2px ${LINE}`,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.42,
    whiteSpace: "nowrap",
  },
  dataCell: {
    ...Mixins.cutOff,
    borderBottom: `1px ${LINE}`,
    borderTop: `1px ${LINE}`,
    maxWidth: 150,
  },
  clickable: {
    cursor: "pointer",
    ":focus-visible": { outlineOffset: -2 },
    ":hover": { backgroundColor: GreyColors.smoke99 },
  },
  noPadding: { padding: 0 },
});

/** A click on a part of a table, with that part's own properties. */
export type PartClick<Props> = (event: MouseEvent<HTMLElement>, props: Props) => void;

/** How a cell stands, by its column. */
export interface CellLook {
  type?: "string" | "number";
  align?: "left" | "right" | "center";
  verticalAlign?: "top" | "bottom";
  noPadding?: boolean;
}

const alignments = kitStyleSheet.create({
  left: { textAlign: "left" },
  right: { textAlign: "right" },
  center: { textAlign: "center" },
  top: { verticalAlign: "top" },
  bottom: { verticalAlign: "bottom" },
});

const typeAlignments = { string: alignments.left, number: alignments.right };

export const getCellLook = ({ type, align, verticalAlign, noPadding }: CellLook): StyleInput[] => [
  type && typeAlignments[type],
  align && alignments[align],
  verticalAlign && alignments[verticalAlign],
  noPadding && tableStyles.noPadding,
];
