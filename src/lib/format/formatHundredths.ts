import { roundDecimal } from "@/lib/decimal";

const hundredths = new Intl.NumberFormat("en-US", {
  maximumFractionDigits: 2,
  minimumFractionDigits: 2,
});

/** Writes two decimals, or none for a whole number: "12.50" and "5". */
export const formatHundredths = (amount: number): string =>
  hundredths.format(roundDecimal(amount, 2) || 0).replace(/\.00$/, "");
