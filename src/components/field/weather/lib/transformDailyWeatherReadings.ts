import { sortBy } from "lodash-es";
import { addRunningTotals, type DailyReading } from "./readings";

/** One day of the year in charts and tables. */
export interface DailyRow {
  amount: number;
  /** YYYY-MM-DD */
  date: string;
  day: number;
  month: number;
  /** The sum of all days up to this one. */
  total: number;
}

export const transformDailyWeatherReadings = (
  readings: readonly Pick<DailyReading, "amount" | "date">[] = [],
  precision: number,
): DailyRow[] => {
  const rows = readings.map(({ amount, date }) => {
    const [, month, day] = date.split("-").map(Number);
    return { amount, date, day, month };
  });
  return sortBy(addRunningTotals(rows, precision), "date");
};
