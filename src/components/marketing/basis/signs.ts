import { countDecimals } from "@/lib/decimal";

export const POS = "+";
export const NEG = "-";

export type Sign = typeof POS | typeof NEG;

/** Whether a text reads as dollars and cents. */
export const isValidBasis = (text: string): boolean => {
  const value = text.trim() === "" ? Number.NaN : Number(text);
  return Number.isFinite(value) && countDecimals(value) <= 2;
};

/** Nothing and zero have no sign of their own. */
export const readSign = (value?: number | string | null): Sign | undefined => {
  const amount = Number(value);
  if (!amount) return undefined;
  return amount < 0 ? NEG : POS;
};
