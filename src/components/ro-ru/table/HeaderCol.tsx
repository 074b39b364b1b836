import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { SortIndicator } from "./SortIndicator";
import { type CellLook, getCellLook, type PartClick, tableStyles } from "./tableStyles";

export interface HeaderColProps
  extends Pick<CellLook, "align" | "type">,
    Omit<ComponentPropsWithRef<"th">, "align" | "onClick" | "style" | "width"> {
  style?: StyleRule;
  onClick?: PartClick<HeaderColProps>;
  /** Whether the table is sorted by this column, and which way. */
  sortAsc?: boolean;
  /** The key that the column sorts by. */
  sortBy?: string;
  /** Help behind a question mark. */
  tooltip?: ReactNode;
  /** The columns that the cell spans. */
  width?: number;
}

const styles = kitStyleSheet.create({
  tip: { display: "inline-flex", marginLeft: Spacing.small, verticalAlign: "middle" },
  // The cell takes the click; this makes it known to the keyboard and the screen reader.
  button: {
    background: "none",
    border: "none",
    cursor: "inherit",
    fontWeight: "inherit",
    padding: 0,
    textAlign: "inherit",
    // Where a table goes on on another sheet, its headings are printed again, but no buttons.
    "@media print": { display: "contents" },
  },
});

const directionOf = (sortAsc: boolean) => (sortAsc ? "asc" : "desc");

const ariaSortOf = (sortAsc?: boolean) => {
  if (sortAsc === undefined) return;
  return sortAsc ? "ascending" : "descending";
};

/** A header cell, which may sort its column. */
export const HeaderCol = (props: HeaderColProps) => {
  const {
    align,
    children,
    className,
    onClick,
    sortAsc,
    sortBy: _sortBy,
    style,
    tooltip,
    type,
    width,
    ...attributes
  } = props;
  const { css } = kitStyleSheet;
  const own = css(
    tableStyles.cell,
    tableStyles.headerCell,
    onClick && tableStyles.clickable,
    ...getCellLook({ align, type }),
    style,
  );

  return (
    <th
      {...attributes}
      aria-sort={ariaSortOf(sortAsc)}
      className={cx(own, className)}
      colSpan={width}
      onClick={onClick && ((event) => onClick(event, props))}
    >
      {onClick ? (
        <button className={css(styles.button)} type="button">
          {children}
        </button>
      ) : (
        children
      )}
      {tooltip && (
        <span className={css(styles.tip)}>
          <HelpTip message={tooltip} />
        </span>
      )}
      {sortAsc !== undefined && <SortIndicator sortDirection={directionOf(sortAsc)} />}
    </th>
  );
};
