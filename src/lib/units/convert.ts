import "./registerServerUnits";
import { get } from "./unitTable";

/** The amount in another unit of the same kind, unrounded; 0 between kinds. */
export const convert = (
  amount: number | null | undefined,
  fromUnit: string | null | undefined,
  toUnit: string | null | undefined,
): number => {
  if (!amount || !fromUnit || !toUnit) return 0;
  const from = get(fromUnit);
  const to = get(toUnit);
  if (from.type !== to.type) return 0;
  return (amount * (from.conversion_rate ?? Number.NaN)) / (to.conversion_rate ?? Number.NaN);
};
