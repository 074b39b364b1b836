/*
 * Writes dollars by rounding and grouping the magnitude alone, then putting the sign ahead of the
 * "$".
 */
import { formatDecimals } from "./formatDecimals";

/**
 * `Number` reads null and blank text as 0, so both are turned into NaN first.
 */
const readAmount = (amount?: number | string | null) =>
  String(amount ?? "").trim() === "" ? Number.NaN : Number(amount);

/** Writes dollars: -1000 is "-$1,000.00", and what is no number is "--". */
export const formatCurrency = (amount?: number | string | null, decimalPlaces = 2): string => {
  const value = readAmount(amount);
  if (!Number.isFinite(value)) return "--";
  const magnitude = formatDecimals(Math.abs(value), decimalPlaces, decimalPlaces);
  return `${value < 0 ? "-" : ""}$${magnitude}`;
};
