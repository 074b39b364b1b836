import { formatCurrency } from "./formatCurrency";

interface DollarFormatOptions {
  /** Decimal places. */
  precision?: number;
  /** Writes out a zero, in place of "--". */
  returnZero?: boolean;
}

/** Writes an amount of money: -1234.5 is "-$1,234.50", and nothing is "--". */
export const dollarFormat = (
  amount?: number | string | null,
  { precision = 2, returnZero = false }: DollarFormatOptions = {},
): string => {
  const value = Number(amount ?? 0);
  return value || returnZero ? formatCurrency(value, precision) : "--";
};
