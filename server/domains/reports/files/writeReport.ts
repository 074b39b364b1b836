import { type Answer, toSections, toSheets } from "../answers.ts";
import { writeCsv } from "./writeCsv.ts";
import { writeExcel } from "./writeExcel.ts";
import { writePdf } from "./writePdf.ts";

export const formats = {
  pdf: "application/pdf",
  csv: "text/csv; charset=utf-8",
  xlsx: "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
};

export type Format = keyof typeof formats;

/** What a file is made of. */
export interface Job {
  answer: Answer;
  format: Format;
  origin: string;
  title: string;
}

/** Takes seconds for thousands of rows: `toFile` lets another thread do it. */
export const writeReport = async ({ answer, format, ...page }: Job): Promise<Uint8Array> => {
  if (format === "pdf") return writePdf({ ...page, sections: toSections(answer) });
  const sheets = toSheets(answer);
  return format === "xlsx" ? writeExcel(sheets) : writeCsv(sheets.map(({ table }) => table));
};
