/**
 * Formats acreages with one shared formatter, built once on loading.
 */
const wholeNumbers = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });

/** Whole acres, as 1,234. */
export const formatAcres = (acreage: number): string => wholeNumbers.format(acreage);
