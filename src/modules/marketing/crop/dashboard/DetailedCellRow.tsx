import { Spacing, Typography } from "@/components/ro-ru/constants";
import { FigureRow, type FigureRowProps } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { row } = kitStyleSheet.create({
  row: {
    fontSize: Typography.sizes.rg,
    lineHeight: "2em",
    margin: `${Spacing.xxsmall} 0`,
    // A long label may take two lines.
    "> :first-child": { lineHeight: 1.4 },
  },
});

/** A label and its figure on a card of the crop's page. */
export const DetailedCellRow = (props: FigureRowProps) => (
  <FigureRow {...props} className={kitStyleSheet.css(row)} />
);
