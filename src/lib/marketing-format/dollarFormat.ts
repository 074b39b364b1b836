import { formatCurrency } from "@/lib/format";

/** Amounts above this are told without cents. */
const LARGE_AMOUNT = 999;

/**
 * Writes a cost or a price: 12.5 is "$12.50", 1234.5 is "$1,235", and nothing is "$0.00". That of
 * `lib/format` keeps the cents of all amounts, and writes "--" for nothing.
 */
export const dollarFormat = (amount?: number | string | null): string => {
  const value = Number(amount) || 0;
  return formatCurrency(value, Math.abs(value) > LARGE_AMOUNT ? 0 : 2);
};
