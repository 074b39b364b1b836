import { memoize } from "lodash-es";
import { roundDecimal } from "@/lib/decimal";

const getMagnitudeFormat = memoize(
  (decimalPlaces: number) =>
    new Intl.NumberFormat("en-US", {
      maximumFractionDigits: decimalPlaces,
      minimumFractionDigits: decimalPlaces,
    }),
);

const readAmount = (amount?: number | string | null) =>
  String(amount ?? "").trim() === "" ? Number.NaN : Number(amount);

/** Writes dollars: -1000 is "-$1,000.00", and what is no number is "--". */
export const formatCurrency = (amount?: number | string | null, decimalPlaces = 2): string => {
  const value = readAmount(amount);
  if (!Number.isFinite(value)) return "--";
  const magnitude = roundDecimal(Math.abs(value), decimalPlaces);
  return `${value < 0 ? "-" : ""}$${getMagnitudeFormat(decimalPlaces).format(magnitude)}`;
};
