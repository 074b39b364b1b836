import { cx } from "@emotion/css";
import { type Key, type ReactNode, startTransition, useMemo, useState } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks/useViewType";
import { Body } from "./Body";
import { Col } from "./Col";
import { DataRow, TotalRow } from "./DataRow";
import type { DataColumn } from "./dataColumn";
import { Footer } from "./Footer";
import { Header } from "./Header";
import { HeaderCol } from "./HeaderCol";
import { LongBody } from "./LongBody";
import { Row } from "./Row";
import { SortableCards, type SortOrder } from "./SortableCards";
import { sortRecords } from "./sortRecords";
import { Table } from "./Table";

interface DataTableProps<Item> {
  /** "false" leaves one out, as in `hasCosts && { heading: "Cost", … }`. */
  columns?: readonly (DataColumn<NoInfer<Item>> | false)[];
  /** The rows, in the order that they have until a column is sorted. */
  values?: readonly Item[];
  /** A record's id, where rows hold something that must move along when they are sorted. */
  getKey?: (record: Item, position: number) => Key;
  onRowClick?: (record: Item) => void;
  getRowStyle?: (record: Item) => StyleRule | undefined;
  /** Stands in place of the rows where there are none. */
  emptyText?: string;
  /** Draws a record's card, which phones show in place of its row. */
  drawCard?: (record: Item) => ReactNode;
  /** Draws a record's whole row in place of the columns' cells. */
  children?: (record: Item, position: number, shown: readonly Item[]) => ReactNode;
  /** The most rows shown; 0 shows all. */
  limit?: number;
  /** Rows below the table, in place of the columns' totals. */
  footer?: ReactNode;
  /** Narrow cells below small capitals, with the last column at the right edge. */
  isCompact?: boolean;
  style?: { table?: StyleRule; header?: StyleRule; footer?: StyleRule };
}

const styles = kitStyleSheet.create({
  compactHeading: {
    fontSize: Typography.sizes.sm,
    padding: `${Spacing.small} ${Spacing.xsmall}`,
    textTransform: "uppercase",
    ":last-of-type": { paddingRight: 0, textAlign: "right" },
  },
  empty: { maxWidth: "none" },
});

const { css } = kitStyleSheet;

const getPosition = (_record: unknown, position: number) => position;

/** Records in rows, sorted by a click on a column's header. */
export const DataTable = <Item,>({
  columns: allColumns = [],
  values = [],
  getKey,
  onRowClick,
  getRowStyle,
  emptyText,
  drawCard,
  children,
  limit,
  footer,
  isCompact,
  style = {},
}: DataTableProps<Item>) => {
  const columns = allColumns.filter((column) => column !== false);
  const isPhone = useViewType() === "mobile";
  const [order, setOrder] = useState<SortOrder>();
  const sortBy = columns.find(({ heading }) => heading === order?.heading)?.sortBy;
  const isAscending = order?.isAscending ?? true;
  const sorted = useMemo(
    () => (sortBy ? sortRecords(values, sortBy, isAscending) : values),
    [values, sortBy, isAscending],
  );
  const shown = limit ? sorted.slice(0, limit) : sorted;

  if (isPhone && drawCard && shown.length > 0) {
    return (
      <SortableCards
        columns={columns}
        getKey={getKey ?? getPosition}
        onSort={setOrder}
        order={sortBy && order}
        records={shown}
      >
        {drawCard}
      </SortableCards>
    );
  }

  const canSort = columns.some((column) => column.sortBy);
  const isSorted = (column: DataColumn<Item>) => Boolean(sortBy) && column.sortBy === sortBy;
  const sort = (column: DataColumn<Item>) => {
    if (!column.sortBy) return;
    // A long table is drawn in steps between which the page stays responsive.
    startTransition(() =>
      setOrder({ heading: column.heading, isAscending: !(isSorted(column) && isAscending) }),
    );
  };

  const drawRow = (record: Item, position: number) =>
    children ? (
      children(record, position, shown)
    ) : (
      <DataRow
        columns={columns}
        isCompact={isCompact}
        onClick={onRowClick}
        record={record}
        style={getRowStyle?.(record)}
      />
    );

  return (
    <Table style={style.table}>
      <Header style={style.header}>
        <Row>
          {columns.map((column) => (
            <HeaderCol
              key={column.heading}
              align={column.align}
              className={cx(isCompact && css(styles.compactHeading), column.className)}
              onClick={canSort && !column.drawHeading ? () => sort(column) : undefined}
              sortAsc={isSorted(column) ? isAscending : undefined}
              style={column.style}
              tooltip={column.tooltip}
              type={column.type}
              width={column.width}
            >
              {column.drawHeading ? column.drawHeading() : column.heading}
            </HeaderCol>
          ))}
        </Row>
      </Header>
      <LongBody records={shown} drawRow={drawRow} getKey={getKey} />
      {!shown.length && emptyText && (
        <Body>
          <Row>
            <Col align="center" style={styles.empty} width={columns.length}>
              {emptyText}
            </Col>
          </Row>
        </Body>
      )}
      <Footer style={style.footer}>
        {footer ??
          (columns.some(({ total }) => total !== undefined) && (
            <TotalRow columns={columns} isCompact={isCompact} />
          ))}
      </Footer>
    </Table>
  );
};
