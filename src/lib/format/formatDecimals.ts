import { memoize } from "lodash-es";
import { roundDecimal } from "@/lib/decimal";

const getNumbers = memoize(
  (places: number) => new Intl.NumberFormat("en-US", { maximumFractionDigits: places }),
);

/** Writes a number with so many decimals at the most: 1234.56 is "1,234.6", and 80 is "80". */
export const formatDecimals = (amount: number | null, places = 1): string =>
  // What rounds to nothing from below has no sign.
  getNumbers(places).format(roundDecimal(amount ?? 0, places) || 0);
