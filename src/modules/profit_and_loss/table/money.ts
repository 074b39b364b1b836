import { roundDecimal } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format";

type Amount = number | string | null | undefined;

/** Writes dollars and cents as books do: 1234.5 is "$ 1,234.50", -1 is "$ (1.00)". */
export const getFinanceNotation = (amount: Amount): string => {
  const value = roundDecimal(Number(amount) || 0, 2);
  const text = formatCurrency(Math.abs(value)).slice(1);
  return value < 0 ? `$ (${text})` : `$ ${text}`;
};

/** What a result is called. */
export const getProfitLossLabel = (value: Amount) => (Number(value) < 0 ? "loss" : "profit");
