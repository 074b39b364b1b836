import { roundDecimal } from "@/lib/decimal";

/** Writes a number with commas and at most so many decimals: 1234.5 with two is "1,234.5". */
export const formatCommas = (value: unknown, decimals?: unknown): string => {
  const places = typeof decimals === "number" ? decimals : 0;
  // What rounds to nothing from below has no sign.
  const rounded = roundDecimal(Number(value) || 0, places) || 0;
  return rounded.toLocaleString("en-US", { maximumFractionDigits: places });
};
