import { zipSync } from "fflate";
import { writeCsv } from "../reports/files/writeCsv.ts";
import type { Table } from "../reports/report.ts";

/** A CSV file for each table, all in one archive. */
export const writeTables = (tables: Record<string, Table>): Uint8Array =>
  zipSync(
    Object.fromEntries(
      Object.entries(tables).map(([name, table]) => [`${name}.csv`, writeCsv([table])]),
    ),
  );
