import { roundDecimal } from "@/lib/decimal";

const wholeNumbers = new Intl.NumberFormat("en-US");
const fractions = new Intl.NumberFormat("en-US", { minimumFractionDigits: 2 });

/** Whole amounts without decimals, all others with two. */
export const writeQuantity = (quantity: number): string => {
  const rounded = roundDecimal(quantity, 2);
  return (Number.isInteger(rounded) ? wholeNumbers : fractions).format(rounded);
};
