import type { WeatherAspect } from "@/components/field/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { writeDecimals } from "@/lib/decimal";
import { formatDecimals, formatWhole } from "@/lib/format";

interface AspectTexts {
  title: string;
  /** Marks this year's figures. */
  color: string;
  /** The decimals of running totals. */
  precision: number;
  /** A year above and below what is usual. */
  comparison: [above: string, below: string];
  /** Where nothing has been measured yet. */
  nothing: string;
  /** Stands above the table of weeks and days. */
  tableTitle: string;
  /** A total with its unit. */
  formatTotal: (total: number) => string;
  /** An amount in the table. */
  formatAmount: (amount: number) => string;
}

/** How rain and heat are told. */
export const aspectTexts: Record<WeatherAspect, AspectTexts> = {
  gdd: {
    title: "Heat Units",
    color: UIColors.red,
    precision: 1,
    comparison: ["warmer", "colder"],
    nothing: "No growing degree days yet",
    tableTitle: "Growing Degree Days",
    formatTotal: (total) => `${formatWhole(total)} GDD`,
    formatAmount: formatWhole,
  },
  rainfall: {
    title: "Rainfall",
    color: UIColors.blue,
    precision: 3,
    comparison: ["wetter", "drier"],
    nothing: "No rainfall yet",
    tableTitle: "Rainfall",
    formatTotal: (total) => `${writeDecimals(total, 2)} inches`,
    formatAmount: (amount) => `${formatDecimals(amount, 2, 2)}”`,
  },
};
