const numberFormat = new Intl.NumberFormat("en-US", { maximumFractionDigits: 1 });
const dateFormat = new Intl.DateTimeFormat("en-US", { dateStyle: "medium", timeZone: "UTC" });

/** Writes at most one decimal, as in "1,234.6" or "80". */
export const formatNumber = (value: number): string => numberFormat.format(value);

export const formatPercent = (share: number): string => `${formatNumber(share * 100)}%`;

/** Writes the day in UTC, as in "Jun 5, 2023". */
export const formatDateString = (moment: string): string => dateFormat.format(new Date(moment));

/** "2 to 5 percent slopes, eroded" reads "2-5% slopes". */
export const formatSoilDescription = (slope: string): string =>
  slope.split(", ")[0].replace(" percent", "%").replace(" to ", "-");

export const toTitleCase = (text: string): string =>
  text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());
