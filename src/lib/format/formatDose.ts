import { formatDecimals } from "./formatDecimals";

/** From here on, decimals say nothing more. */
const LARGE_DOSE = 100;

/** How much of an input was applied, as it was entered: 1.5 is "1.5", but 1234.5 is "1,235". */
export const formatDose = (amount: number): string =>
  formatDecimals(amount, Math.abs(amount) < LARGE_DOSE ? 4 : 0);
