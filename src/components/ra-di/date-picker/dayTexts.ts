import dayjs from "dayjs";

/** How date fields write a day. */
const FIELD_FORMAT = "YYYY-MM-DD";

/** "M/d/yyyy" in the letters of the date library. */
const toLibraryFormat = (format: string) => format.replace(/y/g, "Y").replace(/d/g, "D");

/** The day for a date field; the empty text for what is no day. */
export const toFieldDay = (day?: string | null): string => {
  const date = dayjs(day || Number.NaN);
  return date.isValid() ? date.format(FIELD_FORMAT) : "";
};

export const writeDay = (fieldDay: string, format: string): string =>
  dayjs(fieldDay).format(toLibraryFormat(format));
