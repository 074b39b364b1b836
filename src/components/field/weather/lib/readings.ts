import { roundDecimal, sumDecimals } from "@/lib/decimal";

/** What fell or grew on one day of a year: inches of rain, or growing degree days. */
export interface DailyReading {
  amount: number;
  /** YYYY-MM-DD */
  date: string;
  /** MM-DD, by which it finds the average of the same day. */
  lookup: string;
}

/** What is usual on a calendar day. */
export interface HistoricalAverage {
  amount: number;
  day: number;
  month: number;
  lookup: string;
}

/** Each row with the total up to and including it, rounded to so many places. */
export const addRunningTotals = <Row extends { amount: number }>(
  rows: readonly Row[],
  precision: number,
): (Row & { total: number })[] => {
  let sum = 0;
  return rows.map((row) => {
    sum = sumDecimals([sum, row.amount]);
    return { ...row, total: roundDecimal(sum, precision) };
  });
};
