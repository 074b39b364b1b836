import { formatDecimals } from "./formatDecimals";

/** Writes a number without decimals: 1234.5 is "1,235". */
export const formatWhole = (amount: number): string => formatDecimals(amount, 0);
