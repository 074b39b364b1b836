import { formatWhole } from "./formatWhole";

/** Writes a quantity of grain as a whole number: 1234.5 is "1,235", and nothing is "--". */
export const formatAmount = (amount?: number | null): string =>
  amount ? formatWhole(amount) : "--";
