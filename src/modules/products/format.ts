import dayjs from "dayjs";
import { roundDecimal } from "@/lib/decimal";

const numbers = new Intl.NumberFormat("en-US", { maximumFractionDigits: 2 });

/** Writes an amount with so many decimals at the most: 1234.56 is "1,234.6", and 2.96 is "3". */
export const formatDecimals = (amount: number | null, places = 1): string =>
  // What rounds to nothing from below has no sign.
  numbers.format(roundDecimal(amount ?? 0, places) || 0);

/** "04/01/2020" */
export const formatDate = (day: string): string => dayjs(day).format("MM/DD/YYYY");

/** "Apr 1, 20" */
export const formatShortDate = (day: string): string => dayjs(day).format("MMM D, YY");
