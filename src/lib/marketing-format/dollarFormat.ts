import { formatCurrency } from "@/lib/format";

interface DollarFormatOptions {
  /** Decimal places. Without it, only amounts up to 999 keep their cents. */
  precision?: number;
  /** Writes zero with the places of other amounts, in place of "$0.00". */
  returnZero?: boolean;
}

/** Amounts above this are told without cents. */
const LARGE_AMOUNT = 999;

/**
 * Writes a cost or a price: 12.5 is "$12.50", 1234.5 is "$1,235", and nothing is "$0.00". That of
 * `lib/format` keeps the cents of all amounts, and writes "--" for nothing.
 */
export const dollarFormat = (
  amount?: number | string | null,
  { precision, returnZero = false }: DollarFormatOptions = {},
): string => {
  const value = Number(amount) || 0;
  if (value === 0 && !returnZero) return "$0.00";
  return formatCurrency(value, precision ?? (Math.abs(value) > LARGE_AMOUNT ? 0 : 2));
};
