import type { AverageRow, DailyRow } from "@/components/field/weather";

/** Running totals, or single days. */
export type ChartType = "cumulative" | "daily";

/** The whole year, or the days from the planting on. */
export type ChartPeriod = "full" | "planting";

export interface ChartData {
  average: readonly AverageRow[];
  daily: readonly DailyRow[];
  /** January 1 where nothing was planted. */
  plantingDate?: string;
}

/** One day of the chart. Days are written as "2024-04-15". */
export interface ChartRow {
  date: string;
  /** Is missing, as is the sum, where nothing was measured. */
  amount?: number;
  /** Sums up all since January 1. */
  sum?: number;
  avgAmount: number;
  cumAverage: number;
}
