import { memoize } from "lodash-es";

/** Rounds halves up by the number's shortest notation: 1.005 is 1.01. */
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
  const magnitude = getMagnitudeFormat(decimalPlaces).format(Math.abs(value));
  return `${value < 0 ? "-" : ""}$${magnitude}`;
};
