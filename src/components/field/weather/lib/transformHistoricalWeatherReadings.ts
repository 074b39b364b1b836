import { addRunningTotals, type HistoricalAverage } from "./readings";

/** What is usual on a calendar day, in charts. */
export interface AverageRow {
  amount: number;
  day: number;
  month: number;
  /** The sum of all days from January 1 to this one. */
  total: number;
}

export const transformHistoricalWeatherReadings = (
  readings: readonly Pick<HistoricalAverage, "amount" | "day" | "month">[] = [],
  precision: number,
): AverageRow[] =>
  addRunningTotals(
    readings.map(({ amount, day, month }) => ({ amount, day, month })),
    precision,
  );
