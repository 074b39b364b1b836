/*
 * Turns named tables into the bytes of one workbook, with a sheet for each table. A sheet's data
 * is its bold titles, then its rows, then a bold total if there is one and the table has rows.
 * Each cell below the titles goes through toCell, which rounds it by toValue and decides whether
 * it is a number, a date or a text.
 */
import writeFile, { type CellObject } from "write-excel-file/node";
import { toValue } from "../formatCell.ts";
import type { Cell, Column, Row, Table } from "../report.ts";

const headerStyle = { fontWeight: "bold" } as const;

const formatOf = ({ kind, places = 2 }: Column) => {
  if (kind === "money") return `$#,##0.${"0".repeat(places)}`;
  // With two places the pattern is "#,##0.##". With none it would end in a bare point, which is
  // cut off.
  return `#,##0.${"#".repeat(places)}`.replace(/\.$/, "");
};

const toCell = (cell: Cell, column: Column): CellObject | null => {
  const value = toValue(cell, column);
  if (value === "") return null;
  if (typeof value === "number") return { format: formatOf(column), type: Number, value };
  const isDay = column.kind === "day" && /^\d{4}-\d\d-\d\d$/.test(value);
  // Other texts in a day column stay texts.
  if (isDay) return { format: "mm/dd/yyyy", type: Date, value: new Date(value) };
  return { type: String, value };
};

const widthOf = ({ id, kind, title }: Column, rows: readonly Row[]) => {
  // Only columns of texts are measured by their rows.
  if (kind) return Math.max(12, title.length + 2);
  const longest = rows.reduce((most, row) => Math.max(most, String(row[id] ?? "").length), 0);
  return Math.min(60, Math.max(longest, title.length) + 2);
};

export const writeExcel = (sheets: readonly { name: string; table: Table }[]) =>
  writeFile(
    sheets.map(({ name, table: { columns, rows, total } }) => ({
      columns: columns.map((column) => ({ width: widthOf(column, rows) })),
      data: [
        columns.map(({ title }) => ({ ...headerStyle, type: String, value: title })),
        ...rows.map((row) => columns.map((column) => toCell(row[column.id], column))),
        ...(total && rows.length
          ? [
              columns.map((column) => {
                const cell = toCell(total[column.id], column);
                // An empty total stays null: a style alone would make an object without a value.
                return cell && { ...cell, ...headerStyle };
              }),
            ]
          : []),
      ],
      sheet: name,
      stickyRowsCount: 1,
    })),
  ).toBuffer();
