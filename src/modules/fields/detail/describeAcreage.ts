import { roundDecimal } from "@/lib/decimal";

/** 100.09999 acres are "100.1 ac". */
export const describeAcreage = (acreage: number): string => `${roundDecimal(acreage, 1)} ac`;
