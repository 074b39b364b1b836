import { roundDecimal } from "@/lib/decimal";

/** Inches with their mark: 0.53". */
export const formatRain = (amount: number): string => `${roundDecimal(amount, 2).toFixed(2)}"`;
