import { sumDecimals } from "@/lib/decimal";
import type { DailyReading, HistoricalAverage } from "./readings";

interface Totals {
  dailyTotal: number;
  historicalTotal: number;
  /** A fraction: 0.12 is 12 percent above the average. NaN without an average. */
  percentChange: number;
}

/** The total of the readings beside what is usual on the same days. */
export const calculateHeatAndRainfallTotals = (
  dailyReadings: readonly Pick<DailyReading, "amount" | "lookup">[] = [],
  historicalAverages: readonly Pick<HistoricalAverage, "amount" | "lookup">[] = [],
): Totals => {
  const averages = new Map(historicalAverages.map(({ lookup, amount }) => [lookup, amount]));
  const dailyTotal = sumDecimals(dailyReadings.map(({ amount }) => amount));
  const historicalTotal = sumDecimals(dailyReadings.map(({ lookup }) => averages.get(lookup) ?? 0));
  const percentChange =
    historicalTotal > 0 ? (dailyTotal - historicalTotal) / historicalTotal : Number.NaN;
  return { dailyTotal, historicalTotal, percentChange };
};
