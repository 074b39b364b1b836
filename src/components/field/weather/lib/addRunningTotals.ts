import { roundDecimal, sumDecimals } from "@/lib/decimal";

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
