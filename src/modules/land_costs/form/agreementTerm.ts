import dayjs from "dayjs";
import { isValidDate } from "@/lib/validation";

/** As far as a form holds them: a lease lasts whole crop years, the others a term from a day on. */
interface TermValues {
  startYear?: unknown;
  endYear?: unknown;
  startDate?: unknown;
  termLength?: unknown;
  termUnit?: unknown;
}

/** The first and the last day, as "2025-03-09". */
interface Term {
  first: string;
  last: string;
}

const isYear = (value: unknown) => /^\d{4}$/.test(String(value));

/** How long an agreement lasts; nothing while its own values don't tell. */
export const getTerm = (values: TermValues): Term | undefined => {
  const { endYear, startDate, startYear, termLength, termUnit } = values;
  if (startYear !== undefined) {
    if (!isYear(startYear) || !isYear(endYear) || Number(endYear) < Number(startYear))
      return undefined;
    return { first: `${startYear}-01-01`, last: `${endYear}-12-31` };
  }
  const length = Number(termLength);
  if (!isValidDate(startDate) || !Number.isInteger(length) || length < 1) return undefined;
  const start = dayjs(String(startDate));
  const last = start.add(length, termUnit === "MONTH" ? "month" : "year");
  return { first: start.format("YYYY-MM-DD"), last: last.format("YYYY-MM-DD") };
};

/** The days of a month; February is never longer than 28, as payments come every year. */
export const countDays = (month: number): number => new Date(2019, month, 0).getDate();
