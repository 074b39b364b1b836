import { roundDecimal } from "@/lib/decimal";

/** Writes the size of a field: 100.09999 acres are "100.1 ac". */
export const formatAcres = (acres: number): string => `${roundDecimal(acres, 1)} ac`;
