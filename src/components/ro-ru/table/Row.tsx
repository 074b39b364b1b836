import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { clickable, type PartClick } from "./clickable";
import { tableStyles } from "./tableStyles";

export interface RowProps extends Omit<ComponentPropsWithRef<"tr">, "onClick" | "style"> {
  style?: StyleRule;
  onClick?: PartClick<RowProps>;
}

export const Row = (props: RowProps) => {
  const { className, onClick, style, ...attributes } = props;
  const own = kitStyleSheet.css(onClick && tableStyles.clickable, style);
  return <tr {...attributes} {...clickable(props)} className={cx(own, className)} />;
};
