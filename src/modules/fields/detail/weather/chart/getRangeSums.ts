import { sumDecimals } from "@/lib/decimal";
import type { ChartRow } from "./ChartRow";

/** Days in the order in which the user went over them. */
export type DayRange = [from: string, to: string];

interface RangeSums {
  average: number;
  first: string;
  last: string;
  /** Is missing for days that are still to come. */
  thisYear?: number;
}

/** What fell or grew on some days, both ends included, and what is usual. */
export const getRangeSums = (
  rows: readonly ChartRow[],
  range: DayRange,
  today: string,
): RangeSums => {
  const [first, last] = [...range].sort();
  const days = rows.filter(({ date }) => date >= first && date <= last);
  return {
    average: sumDecimals(days.map(({ avgAmount }) => avgAmount)),
    first,
    last,
    thisYear: first <= today ? sumDecimals(days.map(({ amount = 0 }) => amount)) : undefined,
  };
};
