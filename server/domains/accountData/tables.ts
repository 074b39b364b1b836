import sortBy from "lodash-es/sortBy.js";
import type { CashValues } from "../contracts/contractRecords.ts";
import { activitiesReport } from "../reports/activitiesReport.ts";
import { contractsReport, describeContract } from "../reports/contractsReport.ts";
import { readGiven } from "../reports/given.ts";
import { inputsReport } from "../reports/inputsReport.ts";
import { loadsReport } from "../reports/loadsReport.ts";
import type { Column, TabularReport } from "../reports/report.ts";
import type { DataTable } from "./DataTable.ts";
import { harvestLoads } from "./harvestLoads.ts";
import { crops, fields } from "./landTables.ts";

/** A report of all times, without its total: whoever adds up the rows would count that twice. */
const toTable = (
  name: string,
  report: TabularReport,
  query: Record<string, string> = {},
): DataTable => ({
  name,
  areas: report.areas,
  write: (visit) => ({
    columns: report.columns(visit),
    rows: report.run(readGiven(new URLSearchParams(query)), visit).rows,
  }),
});

const cropYear: Column = { id: "year", title: "Crop year" };

const sales: DataTable = {
  name: "sales",
  areas: contractsReport.areas,
  write: (visit) => ({
    columns: [cropYear, ...contractsReport.columns(visit)],
    // An old one may lack its year, and comes last.
    rows: sortBy(visit.records.list<CashValues>("CashContract"), ["cropYear", "contractDate"]).map(
      (contract) => ({ ...describeContract(contract, visit.records), year: contract.cropYear }),
    ),
  }),
};

/** What the farm has written down, as tables. */
export const tables: readonly DataTable[] = [
  fields,
  crops,
  toTable("activities", activitiesReport, { planned: "true" }),
  toTable("input applications", inputsReport),
  sales,
  toTable("loads sold", loadsReport),
  harvestLoads,
];
