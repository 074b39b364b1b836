import dayjs from "dayjs";
import {
  transformDailyWeatherReadings,
  transformHistoricalWeatherReadings,
} from "@/components/field/weather";
import { roundDecimal } from "@/lib/decimal";
import "./registerOrdinals";

type DailyReadings = Parameters<typeof transformDailyWeatherReadings>[0];
type Averages = Parameters<typeof transformHistoricalWeatherReadings>[0];

/** One day of the year. Rain is counted in inches, from January 1 on. */
export interface RainPoint {
  /** As it is written: "March 15th". */
  date: string;
  rawDate: Date;
  /** What is usual up to this day. */
  cummAverage: number;
  /** What fell this year. Absent where nothing was observed. */
  sum?: number;
}

const PRECISION = 3;

const getDayKey = ({ month, day }: { month: number; day: number }) => `${month}-${day}`;

/** This year's rain beside what is usual, day by day. */
export const getChartData = (
  year: number,
  daily: DailyReadings,
  averages: Averages,
): RainPoint[] => {
  const sums = new Map(
    transformDailyWeatherReadings(daily, PRECISION).map((row) => [getDayKey(row), row.total]),
  );
  return transformHistoricalWeatherReadings(averages, PRECISION).flatMap((average) => {
    const date = dayjs(new Date(year, average.month - 1, average.day));
    // February 29 of another year would be March 1.
    if (date.date() !== average.day) return [];
    const sum = sums.get(getDayKey(average));
    return {
      date: date.format("MMMM Do"),
      rawDate: date.toDate(),
      cummAverage: roundDecimal(average.total, 2),
      sum: sum === undefined ? undefined : roundDecimal(sum, 2),
    };
  });
};
