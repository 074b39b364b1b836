interface DollarFormatOptions {
  /** Decimal places. */
  precision?: number;
  /** Writes out a zero, in place of "--". */
  returnZero?: boolean;
}

const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ",");

/** Writes an amount of money: -1234.5 is "-$1,234.50", and nothing is "--". */
export const dollarFormat = (
  amount?: number | string | null,
  { precision = 2, returnZero = false }: DollarFormatOptions = {},
): string => {
  const value = Number(amount ?? 0);
  if (Number.isNaN(value) || (value === 0 && !returnZero)) return "--";

  const [whole = "", decimals] = Math.abs(value).toFixed(precision).split(".");
  const magnitude = [groupThousands(whole), decimals].filter(Boolean).join(".");
  return `${value < 0 ? "-" : ""}$${magnitude}`;
};
