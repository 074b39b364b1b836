import { formatDecimals } from "@/lib/format";

const dateFormat = new Intl.DateTimeFormat("en-US", { dateStyle: "medium", timeZone: "UTC" });

export const formatPercent = (share: number): string => `${formatDecimals(share * 100)}%`;

/** Writes the day in UTC, as in "Jun 5, 2023". */
export const formatDateString = (moment: string): string => dateFormat.format(new Date(moment));

/** "2 to 5 percent slopes, eroded" reads "2-5% slopes". */
export const formatSoilDescription = (slope: string): string =>
  slope.split(", ")[0].replace(" percent", "%").replace(" to ", "-");

export const toTitleCase = (text: string): string =>
  text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());
