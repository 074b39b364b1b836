/*
 * Answers the export request with a zip of the farm's tables. Once the right to export is
 * established, the tables are built one by one from the visit's records, and the finished rows are
 * handed to writer.ts to be packed.
 */
import type { Domain, RestResolver } from "../../domain.ts";
import { callElsewhere } from "../../elsewhere.ts";
import { letOthersGoFirst } from "../../letOthersGoFirst.ts";
import { demandRight, may } from "../../session/rights.ts";
import { toDownload } from "../../toDownload.ts";
import type { Table } from "../reports/report.ts";
import { tables } from "./tables.ts";

const download: RestResolver = async (visit) => {
  demandRight(visit.person, "import_export", "read");
  const written: Record<string, Table> = {};
  for (const { areas, name, write } of tables) {
    // One missing right leaves out the whole file, and the others still go into the archive.
    if (!areas.every((area) => may(visit.person, area, "read"))) continue;
    written[name] = write(visit);
    await letOthersGoFirst();
  }
  const file = await callElsewhere<typeof written, Uint8Array<ArrayBuffer>>({
    beside: import.meta.url,
    farm: visit.records.farm,
    file: "writer.ts",
    job: written,
  });
  return toDownload(file, { ending: "zip", name: "farm-data", type: "application/zip" });
};

/** What the farm has written down, for other programs. */
export const accountData: Domain = { rest: { "GET /export/user_data": download } };
