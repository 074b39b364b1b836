import { isDollarAmount } from "@/lib/validation";

export type NumberKind = "currency" | "float" | "integer";

export interface NumberRules {
  type: NumberKind;
  /** How many digits may stand after the point. */
  decimals: number;
  min: number;
  max: number;
  /** Larger numbers can't even be typed. */
  hasFirmMax?: boolean;
}

/** The most decimals that a number carries reliably. */
const MAX_PRECISION = 15;

export const countAllowedDecimals = (type: NumberKind, maxPrecision?: number | string): number => {
  if (type === "integer") return 0;
  if (type === "currency") return 2;
  const places = maxPrecision === "" ? MAX_PRECISION : Number(maxPrecision);
  return Number.isInteger(places) && places >= 0 && places <= MAX_PRECISION
    ? places
    : MAX_PRECISION;
};

/** Whether these characters may be typed at all. */
export const areCharactersAllowed = (characters: string, { decimals }: NumberRules): boolean =>
  (decimals > 0 ? /^[\d.-]*$/ : /^[\d-]*$/).test(characters);

/** Whether a text may stand in the input: a number, or the beginning of one such as "-" or "1.". */
export const isAllowedText = (
  text: string,
  { decimals, hasFirmMax, max, min, type }: NumberRules,
): boolean => {
  const [, fraction = "", ...more] = text.split(".");
  if (type === "integer" ? text.includes(".") : more.length > 0) return false;
  if (fraction.length > decimals || (hasFirmMax && Number(text) > max)) return false;
  if (text.includes("-") && min >= 0 && max >= 0) return false;
  return !text.includes("-", 1);
};

const wholeNumber = /^-?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** The number that a text writes out, nothing for "", "-" or "1,000". */
export const readNumber = (text: string): number | undefined => {
  const value = wholeNumber.test(text) ? Number(text) : Number.NaN;
  return Number.isFinite(value) ? value : undefined;
};

/** Whether a text that comes in one piece reads as a number of the kind. */
export const isNumberAllowed = (text: string, { type, min, max }: NumberRules): boolean => {
  const value = readNumber(text);
  if (value === undefined || value < min || value > max) return false;
  if (type === "integer") return Number.isInteger(value);
  return type !== "currency" || isDollarAmount(value);
};

const countDecimals = (text: string) => text.split(".")[1]?.length ?? 0;

/** What the input takes, for somebody who has tried this text. */
export const describeRules = (text: string, { decimals, max, min }: NumberRules): string => {
  const value = readNumber(text.replace(/\s/g, ""));
  if (text.startsWith("-") && min >= 0) return "Type this without a minus";
  if (value !== undefined && value > max) return `No more than ${max}`;
  if (value !== undefined && value < min) return `No less than ${min}`;
  if (decimals === 0) return "Whole numbers only";
  if (value !== undefined && countDecimals(text) > decimals) {
    return `No more than ${decimals} ${decimals === 1 ? "decimal" : "decimals"}`;
  }
  return "Only digits and a point, as 1250.50";
};
