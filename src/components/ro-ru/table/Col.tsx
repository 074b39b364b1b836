/*
 * Draws a data cell from merged style rules. A click handler gets the cell's own props beside the
 * event, so that one handler can serve many cells.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { clickableRow } from "@/components/ro-ru/clickable";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { type CellLook, getCellLook, type PartClick, tableStyles } from "./tableStyles";

export interface ColProps
  extends CellLook,
    Omit<ComponentPropsWithRef<"td">, keyof CellLook | "onClick" | "style" | "width"> {
  style?: StyleRule;
  onClick?: PartClick<ColProps>;
  /** The columns that the cell spans. */
  width?: number;
}

/** A data cell. */
export const Col = (props: ColProps) => {
  const { align, className, noPadding, onClick, style, type, verticalAlign, width, ...attributes } =
    props;
  // Later rules win: the caller's style comes last and so overrides the cell's look. Only a cell
  // with a handler looks clickable.
  const own = kitStyleSheet.css(
    tableStyles.cell,
    tableStyles.dataCell,
    onClick && tableStyles.clickable,
    ...getCellLook({ align, noPadding, type, verticalAlign }),
    style,
  );
  const click = clickableRow(onClick && ((event) => onClick(event, props)));
  return <td {...attributes} {...click} className={cx(own, className)} colSpan={width} />;
};
