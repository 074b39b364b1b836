import { roundDecimal } from "@/lib/decimal";

/** A part of a total in percent, the finer the smaller it is. */
export const formatShare = (acreage: number, total: number): string => {
  const percentage = total > 0 ? (100 * acreage) / total : 0;
  if (percentage < 1) return `${roundDecimal(percentage, 2)}%`;
  return `${percentage.toPrecision(percentage < 10 ? 2 : 3)}%`;
};
