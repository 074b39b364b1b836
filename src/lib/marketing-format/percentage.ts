import { formatCommas } from "./formatCommas";

/** Writes a share: 45.6 is "46%". */
export const percentage = (value: unknown): string => `${formatCommas(value)}%`;
