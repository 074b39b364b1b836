import { roundDecimal } from "@/lib/decimal";

const wholeNumbers = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });

/** Writes a number without decimals: 1234.5 is "1,235". */
export const formatWhole = (amount: number): string =>
  // What rounds to nothing from below has no sign.
  wholeNumbers.format(roundDecimal(amount, 0) || 0);
