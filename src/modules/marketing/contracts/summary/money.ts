import { doubleCurrency } from "@/lib/marketing-format";

/** The number that a typed amount begins with, and none for anything else. */
export const readMoney = (typed: unknown): number => Number.parseFloat(String(typed)) || 0;

/** Dollars, or that they are still to come. */
export const orOpen = (typed: unknown): string => {
  const amount = readMoney(typed);
  return amount ? doubleCurrency(amount) : "TBD";
};
