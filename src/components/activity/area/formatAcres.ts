import { memoize } from "lodash-es";

const getFormat = memoize(
  (places: number) =>
    new Intl.NumberFormat("en-US", {
      maximumFractionDigits: places,
      minimumFractionDigits: places,
    }),
);

/** With one decimal always: "15.8". */
export const formatTotal = (acres: number): string => getFormat(1).format(acres);

/** Whole acres have no decimals: "5", but "12.50". */
export const formatAcres = (acres: number): string =>
  getFormat(Number.isInteger(acres) ? 0 : 2).format(acres);
