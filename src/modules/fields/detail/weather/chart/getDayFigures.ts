import type { WeatherAspect } from "@/components/field/weather";
import type { ChartPeriod, ChartRow } from "./ChartRow";

interface DayFigures {
  amount?: number;
  average: number;
  /** Sums up all since the first day of the chart; missing before anything was measured. */
  sum?: number;
}

interface FigureOptions {
  aspect: WeatherAspect;
  period: ChartPeriod;
  plantingDate?: string;
}

/** What the chart tells of one day. Heat is told in whole numbers. */
export const getDayFigures = (
  { amount, cumAverage, sum }: ChartRow,
  rows: readonly ChartRow[],
  { aspect, period, plantingDate }: FigureOptions,
): DayFigures => {
  const round = (value?: number) =>
    aspect === "gdd" && value !== undefined ? Math.round(value) : value;

  const countFromPlanting = () => {
    const planting = rows.find(({ date }) => date === plantingDate);
    if (sum === undefined || planting?.sum === undefined) return undefined;
    return Math.round((round(sum) ?? 0) - planting.sum + (planting.amount ?? 0));
  };
  return {
    amount: round(amount),
    average: round(cumAverage) ?? 0,
    sum: (period === "planting" ? countFromPlanting() : round(sum)) || undefined,
  };
};
