/*
 * Gathers the tables of the export in the order in which they are written. Some wrap existing
 * reports, run with a fixed query and stripped of their total; sales are put together here from
 * the contract report's columns, and the land and harvest tables come from their own modules.
 */
import sortBy from "lodash-es/sortBy.js";
import type { CashValues } from "../contracts/contractRecords.ts";
import { activitiesReport } from "../reports/activitiesReport.ts";
import { contractColumns, contractsReport, describeContract } from "../reports/contractsReport.ts";
import { readGiven } from "../reports/given.ts";
import { inputsReport } from "../reports/inputsReport.ts";
import { loadsReport } from "../reports/loadsReport.ts";
import type { Table, TabularReport } from "../reports/report.ts";
import { toTable } from "../reports/toTable.ts";
import type { DataTable } from "./DataTable.ts";
import { harvestLoads } from "./harvestLoads.ts";
import { crops, fields } from "./landTables.ts";

/** Whoever adds up the rows would count a total twice. */
const withoutTotal = ({ columns, rows }: Table): Table => ({ columns, rows });

/** A report of all times. */
const ofReport = (
  name: string,
  report: TabularReport,
  query: Record<string, string> = {},
): DataTable => ({
  name,
  areas: report.areas,
  // The fixed query takes the form of URL parameters because the reports read their settings from
  // those; hence "true" as text for planned work.
  write: (visit) => withoutTotal(report.run(readGiven(new URLSearchParams(query)), visit)),
});

const sales: DataTable = {
  name: "sales",
  areas: contractsReport.areas,
  // Sorting works on the stored contracts, before they are described: by crop year, then by
  // contract date within a year.
  write: (visit) => {
    // An old one may lack its year, and comes last.
    const contracts = sortBy(visit.records.list<CashValues>("CashContract"), [
      "cropYear",
      "contractDate",
    ]);
    // The year column is added in front of the report's own, so a described contract must still
    // carry its crop year.
    const table = toTable(
      visit,
      [{ id: "year", title: "Crop year", read: ({ cropYear }) => cropYear }, ...contractColumns],
      contracts.map((contract) => describeContract(contract, visit.records)),
    );
    return withoutTotal(table);
  },
};

/** What the farm has written down, as tables. */
export const tables: readonly DataTable[] = [
  fields,
  crops,
  ofReport("activities", activitiesReport, { planned: "true" }),
  ofReport("input applications", inputsReport),
  sales,
  ofReport("loads sold", loadsReport),
  harvestLoads,
];
