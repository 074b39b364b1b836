import sumBy from "lodash-es/sumBy.js";
import { type Area, may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { Given } from "./given.ts";
import type { Cell, Column, Row, Table, TabularReport } from "./report.ts";

/** A column that takes its value from what the row is about. */
export interface ReadingColumn<Item> extends Column {
  read: (item: Item) => Cell;
  /** Only those who may read this area see the column. */
  area?: Area;
  /** What stands below: the sum of the column, or another figure. */
  total?: "sum" | ((items: readonly Item[]) => Cell);
}

const isSeenBy =
  ({ person }: Visit) =>
  ({ area }: { area?: Area }) =>
    !area || may(person, area, "read");

/** A row for each item, with the columns that the reader may see. */
export const toTable = <Item>(
  visit: Visit,
  allColumns: readonly ReadingColumn<Item>[],
  items: readonly Item[],
): Table => {
  const columns = allColumns.filter(isSeenBy(visit));
  const fill = (read: (column: ReadingColumn<Item>) => Cell): Row =>
    Object.fromEntries(columns.map((column) => [column.id, read(column)]));
  const rows = items.map((item) => fill(({ read }) => read(item)));
  const addUp = ({ id, total }: ReadingColumn<Item>) =>
    total === "sum" ? sumBy(rows, (row) => Number(row[id] ?? 0)) : total?.(items);
  const hasTotal = columns.some(({ total }) => total);
  return {
    columns: columns.map(({ area: _, read: __, total: ___, ...column }) => column),
    rows,
    total: hasTotal ? { ...fill(addUp), [columns[0].id]: "Total" } : undefined,
  };
};

type ListReport<Item> = Omit<TabularReport, "columns" | "run" | "type"> & {
  list: (given: Given, visit: Visit) => Item[];
  columns: (visit: Visit) => ReadingColumn<Item>[];
};

/** A report of one table, with a row for each thing that it lists. */
export const createTabularReport = <Item>({
  columns,
  list,
  ...report
}: ListReport<Item>): TabularReport => ({
  ...report,
  type: "tabular",
  columns: (visit) => columns(visit).filter(isSeenBy(visit)),
  run: (given, visit) => toTable(visit, columns(visit), list(given, visit)),
});
