/*
 * Builds the rows from the averages and joins the year's readings to them by date. A day without a
 * reading therefore keeps its averages, while a reading without an average gets no row.
 */
import { keyBy } from "lodash-es";
import { roundDecimal } from "@/lib/decimal";
import type { ChartData, ChartPeriod, ChartRow } from "./ChartRow";

/**
 * Two digits let the dates match the keys of the readings and sort as text: "04" comes before
 * "10", but "4" would not.
 */
const pad = (part: number) => String(part).padStart(2, "0");

/** The days of a year with their readings. February 29 has no place, but counts in the totals. */
export const getChartRows = (
  { average, daily, plantingDate }: ChartData,
  period: ChartPeriod,
  year: number,
): ChartRow[] => {
  const readings = keyBy(daily, "date");
  const start = period === "planting" && plantingDate ? plantingDate : `${year}-01-01`;
  return average.flatMap(({ amount, day, month, total }) => {
    const date = `${year}-${pad(month)}-${pad(day)}`;
    if ((month === 2 && day === 29) || date < start) return [];
    const reading = readings[date];
    return {
      date,
      amount: reading?.amount,
      sum: reading?.total,
      avgAmount: amount,
      cumAverage: roundDecimal(total, 2),
    };
  });
};
