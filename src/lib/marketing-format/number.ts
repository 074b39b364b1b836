import { formatDecimals } from "@/lib/format";
import { normalize } from "./normalize";

/** Writes a quantity: 99.01 keeps its decimals, 1000.01 is "1,000". */
export const number = (value: unknown): string => {
  const quantity = normalize(value);
  const places = Math.abs(quantity) < 100 && !Number.isInteger(quantity) ? 2 : 0;
  return formatDecimals(quantity, places, places);
};
