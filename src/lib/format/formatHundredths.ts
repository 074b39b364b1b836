import { formatDecimals } from "./formatDecimals";

/** Writes two decimals, or none for a whole number: "12.50" and "5". */
export const formatHundredths = (amount: number): string =>
  formatDecimals(amount, 2, 2).replace(/\.00$/, "");
