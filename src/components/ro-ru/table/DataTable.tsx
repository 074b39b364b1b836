import { type Key, type ReactNode, startTransition, useMemo, useState } from "react";
import type { StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { type DataColumn, DataRow } from "./DataRow";
import { Footer } from "./Footer";
import { Header } from "./Header";
import { HeaderCol } from "./HeaderCol";
import { LongBody } from "./LongBody";
import { Row } from "./Row";
import { sortRecords } from "./sortRecords";
import { Table } from "./Table";

interface DataTableProps<Item> {
  columns?: readonly DataColumn[];
  /** The rows, in the order that they have until a column is sorted. */
  values?: readonly Item[];
  /** Draws a record's row in place of the standard one. */
  children?: (record: Item, position: number, shown: readonly Item[]) => ReactNode;
  /** A record's id, where rows hold something that must move along when they are sorted. */
  getKey?: (record: Item, position: number) => Key;
  /** The most rows shown; 0 shows all. */
  limit?: number;
  footer?: ReactNode;
  style?: { table?: StyleRule; header?: StyleRule; footer?: StyleRule };
}

interface SortOrder {
  sortBy: string;
  isAscending: boolean;
}

/** Records in rows, sorted by a click on a column's header. */
export const DataTable = <Item,>({
  columns = [],
  values = [],
  children,
  getKey,
  limit,
  footer,
  style = {},
}: DataTableProps<Item>) => {
  const [order, setOrder] = useState<SortOrder>();
  const sorted = useMemo(
    () => (order ? sortRecords(values, order.sortBy, order.isAscending) : values),
    [values, order],
  );
  const shown = limit ? sorted.slice(0, limit) : sorted;

  const isSorted = (sortBy?: string) => order !== undefined && order.sortBy === sortBy;
  const sort = (sortBy?: string) => {
    if (!sortBy) return;
    const isAscending = !(isSorted(sortBy) && order?.isAscending);
    // A long table is drawn in steps between which the page stays responsive.
    startTransition(() => setOrder({ sortBy, isAscending }));
  };

  const drawRow = (record: Item, position: number) =>
    children ? children(record, position, shown) : <DataRow columns={columns} record={record} />;

  return (
    <Table style={style.table}>
      <Header style={style.header}>
        <Row>
          {columns.map(({ label, ...column }) => (
            <HeaderCol
              key={label}
              {...column}
              onClick={() => sort(column.sortBy)}
              sortAsc={isSorted(column.sortBy) ? order?.isAscending : undefined}
            >
              {label}
            </HeaderCol>
          ))}
        </Row>
      </Header>
      <LongBody records={shown} drawRow={drawRow} getKey={getKey} />
      <Footer style={style.footer}>{footer}</Footer>
    </Table>
  );
};
