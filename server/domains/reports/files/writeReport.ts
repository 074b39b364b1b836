import { toSections, toSheets } from "../answers.ts";
import type { Job } from "./job.ts";
import { writeCsv } from "./writeCsv.ts";
import { writeExcel } from "./writeExcel.ts";
import { writePdf } from "./writePdf.ts";

/** Takes seconds for thousands of rows: `toFile` lets another process do it. */
export const writeReport = async ({ answer, format, ...page }: Job): Promise<Uint8Array> => {
  if (format === "pdf") return writePdf({ ...page, sections: toSections(answer) });
  const sheets = toSheets(answer);
  return format === "xlsx" ? writeExcel(sheets) : writeCsv(sheets.map(({ table }) => table));
};
