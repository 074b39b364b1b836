/*
 * Draws a table for items of any type from a list of columns, each of which turns an item into the
 * content of its cell. Headings and rows run through the same list, so they keep the same order.
 * The heading above a table is a component of its own.
 */
import type { ReactNode } from "react";
import { ColorPalette } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Col, Header, HeaderCol, Row, Table } from "@/components/ro-ru/table";

/**
 * Headings and body cells share cell, so the last column is right-aligned in both.
 */
const styles = kitStyleSheet.create({
  heading: { margin: `0 0 ${Spacing.small}` },
  subtitle: { ...Typography.infoText, fontSize: Typography.sizes.rg },
  cell: {
    maxWidth: "none",
    padding: `${Spacing.small} ${Spacing.xsmall}`,
    ":last-of-type": { paddingRight: 0, textAlign: "right" },
  },
  headerCell: { fontSize: Typography.sizes.sm, textTransform: "uppercase" },
  main: {
    color: ColorPalette.blue,
    fontWeight: Typography.weights.bold,
    overflowWrap: "anywhere",
    whiteSpace: "normal",
  },
});

const { css } = kitStyleSheet;

/** What a table holds, and how much. */
export const TableHeading = ({ subtitle, title }: { subtitle?: ReactNode; title: ReactNode }) => (
  <h2 className={css(styles.heading)}>
    {title}
    {subtitle && <span className={css(styles.subtitle)}>{subtitle}</span>}
  </h2>
);

interface ProductColumn<Item> {
  /**
   * Also the React key of the column in the head and in each row, so it must be unique within a
   * table.
   */
  heading: string;
  draw: (item: Item) => ReactNode;
  /** Names the row, and looks like the link that the row is. */
  isMain?: boolean;
}

interface ProductTableProps<Item> {
  columns: readonly ProductColumn<Item>[];
  items: readonly Item[];
  /**
   * Must give a different number for each item, since React tells the rows apart by it.
   */
  getKey: (item: Item) => number;
  /** Stands in place of the rows where there are none. */
  emptyText?: string;
  /**
   * Without it the rows get no click handler at all, rather than one that does nothing.
   */
  onRowClick?: (item: Item) => void;
}

/**
 * The comma in the type parameter makes the compiler read it as a generic and not as a JSX tag.
 * The text for an empty table sits in one cell that is given the number of columns as its width.
 */
export const ProductTable = <Item,>({
  columns,
  emptyText,
  getKey,
  items,
  onRowClick,
}: ProductTableProps<Item>) => (
  <Table>
    <Header>
      <Row>
        {columns.map(({ heading }) => (
          <HeaderCol key={heading} className={css(styles.cell, styles.headerCell)}>
            {heading}
          </HeaderCol>
        ))}
      </Row>
    </Header>
    <Body>
      {items.map((item) => (
        <Row key={getKey(item)} onClick={onRowClick && (() => onRowClick(item))}>
          {columns.map(({ draw, heading, isMain }) => (
            <Col key={heading} className={css(styles.cell, isMain && styles.main)}>
              {draw(item)}
            </Col>
          ))}
        </Row>
      ))}
      {!items.length && emptyText && (
        <Row>
          <Col align="center" style={{ maxWidth: "none" }} width={columns.length}>
            {emptyText}
          </Col>
        </Row>
      )}
    </Body>
  </Table>
);
