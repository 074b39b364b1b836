import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { SortIndicator } from "@/components/ro-ru/table";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import type { ContractsColumn } from "./contractsColumns";

const styles = kitStyleSheet.create({
  cell: {
    padding: Spacing.xsmall,
    color: UIColors.graindelBlue,
    fontSize: Typography.sizes.mn,
    "@media (max-width: 1200px)": { fontSize: Typography.sizes.xs },
    fontWeight: Typography.weights.medium,
    // A word may reach into the space beside it, but never breaks.
    overflowWrap: "normal",
    textAlign: "left",
    verticalAlign: "bottom",
  },
  sortable: { whiteSpace: "nowrap" },
  button: {
    padding: 0,
    background: "none",
    border: "none",
    color: "inherit",
    cursor: "pointer",
    font: "inherit",
    textAlign: "inherit",
    // Where the table goes on on another sheet, its headings are printed again, but no buttons.
    "@media print": { display: "contents" },
  },
});

const ariaSort = { asc: "ascending", desc: "descending" } as const;

/** Names a column. A click orders the list by it, then the other way round, then no more. */
export const HeaderCell = ({ heading, sortSlug, width }: Omit<ContractsColumn, "draw">) => {
  const { currentSortColumn, currentSortDirection, setSort } = useContractsIndexPage();
  const { css } = kitStyleSheet;
  const direction = sortSlug && sortSlug === currentSortColumn ? currentSortDirection : undefined;
  const sort = () => {
    if (direction === "desc") setSort(undefined, undefined);
    else setSort(sortSlug, direction === "asc" ? "desc" : "asc");
  };
  return (
    <th
      aria-sort={direction && ariaSort[direction]}
      className={css(styles.cell, sortSlug && styles.sortable, { width })}
    >
      {sortSlug ? (
        <button className={css(styles.button)} onClick={sort} type="button">
          {heading}
          <SortIndicator sortDirection={direction} />
        </button>
      ) : (
        heading
      )}
    </th>
  );
};
