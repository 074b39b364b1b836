/*
 * Draws a table row that may take a click. With a handler the row gets the clickable look, and the
 * handler receives the event together with the row's full props.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { clickableRow } from "@/components/ro-ru/clickable";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { type PartClick, tableStyles } from "./tableStyles";

export interface RowProps extends Omit<ComponentPropsWithRef<"tr">, "onClick" | "style"> {
  style?: StyleRule;
  onClick?: PartClick<RowProps>;
}

export const Row = (props: RowProps) => {
  const { className, onClick, style, ...attributes } = props;
  const own = kitStyleSheet.css(onClick && tableStyles.clickable, style);
  // Spread after the attributes below, so what this returns wins over props of the same name.
  const click = clickableRow(onClick && ((event) => onClick(event, props)));
  return <tr {...attributes} {...click} className={cx(own, className)} />;
};
