import { formatDecimals } from "@/lib/format";

/** Writes a number with commas and at most so many decimals: 1234.5 with two is "1,234.5". */
export const formatCommas = (value: unknown, decimals?: unknown): string =>
  formatDecimals(Number(value) || 0, typeof decimals === "number" ? decimals : 0);
