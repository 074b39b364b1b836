import { memoize } from "lodash-es";
import { roundDecimal } from "@/lib/decimal";

const getNumbers = memoize(
  (most: number, least: number) =>
    new Intl.NumberFormat("en-US", { maximumFractionDigits: most, minimumFractionDigits: least }),
  (most, least) => `${most} ${least}`,
);

/**
 * Writes a number with so many decimals at the most: 1234.56 is "1,234.6", and 80 is "80". With two at
 * the least as well, 80 is "80.00".
 */
export const formatDecimals = (amount: number | null, most = 1, least = 0): string =>
  // What rounds to nothing from below has no sign.
  getNumbers(most, least).format(roundDecimal(amount ?? 0, most) || 0);
