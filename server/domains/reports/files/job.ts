/*
 * Ties each file format to its media type, and shapes the job that toFile passes to the writer.
 */
import type { Answer } from "../answers.ts";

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
