import Papa from "papaparse";
import { toValue } from "../formatCell.ts";
import type { Table } from "../report.ts";

/** A spreadsheet would carry out what begins so. The library's own test lets texts of several lines pass. */
const formula = /^[=+\-@\t\r]/;

/** Numbers and days as other programs read them. Tables follow each other after an empty line. */
export const writeCsv = (tables: readonly Table[]) => {
  const lines = tables.map(({ columns, rows, total }) =>
    Papa.unparse(
      [
        columns.map(({ title }) => title),
        ...[...rows, ...(total ? [total] : [])].map((row) =>
          columns.map((column) => toValue(row[column.id], column)),
        ),
      ],
      { escapeFormulae: formula },
    ),
  );
  // The mark tells spreadsheets that "ü" is one letter.
  return Buffer.from(`\uFEFF${lines.join("\r\n\r\n")}\r\n`);
};
