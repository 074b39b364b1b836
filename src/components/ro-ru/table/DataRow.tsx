/*
 * Turns a list of columns into table rows, one kind with a record's values and one with the
 * columns' totals. A cell's content comes from the column's own drawing function or else from the
 * value under its sort key. Both kinds walk the columns in the same order, which keeps each total
 * below its values.
 */
import { cx } from "@emotion/css";
import { get } from "lodash-es";
import type { ReactNode } from "react";
import { ColorPalette } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { Col } from "./Col";
import type { DataColumn } from "./dataColumn";
import { Row } from "./Row";

/**
 * Where a column is both main and text, the text rule is merged later, so its minimum width of
 * 7rem replaces the 10rem.
 */
const styles = kitStyleSheet.create({
  compact: {
    maxWidth: "none",
    padding: `${Spacing.small} ${Spacing.xsmall}`,
    ":last-of-type": { paddingRight: 0, textAlign: "right" },
  },
  main: {
    color: ColorPalette.blue,
    fontWeight: Typography.weights.bold,
    // A long name takes more lines, and leaves the figures in sight.
    minWidth: "10rem",
    overflowWrap: "anywhere",
    "&, :first-of-type": { whiteSpace: "normal" },
  },
  text: {
    minWidth: "7rem",
    overflowWrap: "anywhere",
    whiteSpace: "normal",
  },
  total: { border: "none", fontWeight: Typography.weights.bold },
});

const { css } = kitStyleSheet;

interface RowOfColumnsProps<Item> {
  columns: readonly DataColumn<Item>[];
  isCompact?: boolean;
}

interface DataRowProps<Item> extends RowOfColumnsProps<Item> {
  record: Item;
  /**
   * Gets the record alone, without the event or the row's props.
   */
  onClick?: (record: Item) => void;
  style?: StyleRule;
}

/** The value under a key that may lead into nested records. */
const getValue = (record: unknown, key?: string): ReactNode => (key ? get(record, key) : null);

/** What a column shows of a record. */
const drawValue = <Item,>({ draw, sortBy }: DataColumn<Item>, record: Item): ReactNode =>
  draw ? draw(record) : getValue(record, sortBy);

/** A record's values, a cell for each column. */
export const DataRow = <Item,>({
  columns,
  isCompact,
  onClick,
  record,
  style,
}: DataRowProps<Item>) => (
  <Row onClick={onClick && (() => onClick(record))} style={style}>
    {columns.map((column) => {
      // Takes out what describes the column rather than the cell. The rest, such as alignment,
      // type and width, is spread onto the cell, so a new column field that is no cell prop must
      // be named here too.
      const {
        className,
        draw,
        drawHeading,
        heading,
        isMain,
        isText,
        sortBy,
        total,
        tooltip,
        ...cell
      } = column;
      const look = css(isCompact && styles.compact, isMain && styles.main, isText && styles.text);
      // The heading is the key, so two columns of a table must not share one.
      return (
        <Col key={heading} {...cell} className={cx(look, className)}>
          {drawValue(column, record)}
        </Col>
      );
    })}
  </Row>
);

/** The totals below the rows, each under its column. */
export const TotalRow = <Item,>({ columns, isCompact }: RowOfColumnsProps<Item>) => (
  <Row>
    {columns.map(({ align, heading, style, total, type, width }) => (
      <Col
        key={heading}
        align={align}
        className={css(isCompact && styles.compact, styles.total)}
        style={style}
        type={type}
        width={width}
      >
        {total}
      </Col>
    ))}
  </Row>
);
