import { FigureRow, type FigureRowProps } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { cardStyles } from "./cardStyles";

/** A label and its figure on a crop card. */
export const CardRow = ({ isLast, ...row }: FigureRowProps & { isLast?: boolean }) => (
  <FigureRow {...row} className={kitStyleSheet.css(cardStyles.row, isLast && cardStyles.lastRow)} />
);
