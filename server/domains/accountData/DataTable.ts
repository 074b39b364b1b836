import type { Area } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { Table } from "../reports/report.ts";

/** One of the files in the download. */
export interface DataTable {
  name: string;
  /** What its readers must be allowed to read. */
  areas: readonly Area[];
  write: (visit: Visit) => Table;
}
