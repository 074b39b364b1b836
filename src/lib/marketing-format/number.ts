import { roundDecimal } from "@/lib/decimal";
import { normalize } from "./normalize";

/** Writes a quantity: 99.01 keeps its decimals, 1000.01 is "1,000". */
export const number = (value: unknown): string => {
  const quantity = normalize(value);
  const places = Math.abs(quantity) < 100 && !Number.isInteger(quantity) ? 2 : 0;
  const rounded = roundDecimal(quantity, places) || 0;
  return rounded.toLocaleString("en-US", {
    maximumFractionDigits: places,
    minimumFractionDigits: places,
  });
};
