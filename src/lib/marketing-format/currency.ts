import { formatCurrency } from "@/lib/format";
import { normalize } from "./normalize";

interface CurrencyOptions {
  /** Whether to write cents. Without it, only amounts below 100 keep theirs. */
  double?: boolean;
}

/** Writes dollars: 1.5 is "$1.50", -1000 is "-$1,000", and nothing is "$0.00". */
export const currency = (value: unknown, { double }: CurrencyOptions = {}): string => {
  const amount = normalize(value);
  return formatCurrency(amount, (double ?? Math.abs(amount) < 100) ? 2 : 0);
};

/** Writes dollars and cents: 1000 is "$1,000.00". */
export const doubleCurrency = (value: unknown): string => currency(value, { double: true });
