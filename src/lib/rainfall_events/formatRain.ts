import { writeDecimals } from "@/lib/decimal";

/** Inches with their mark: 0.53". */
export const formatRain = (amount: number): string => `${writeDecimals(amount, 2)}"`;
