import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { tableStyles } from "./tableStyles";

interface TableProps {
  children?: ReactNode;
  className?: string;
  style?: StyleRule;
}

/** A table of the full width, which scrolls sideways when it is wider. */
export const Table = ({ children, className, style }: TableProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(tableStyles.scroller)}>
      <table className={cx(css(tableStyles.table, style), className)}>{children}</table>
    </div>
  );
};
