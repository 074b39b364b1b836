/**
 * Decides by the kind of value: date objects answer for themselves, texts must fit one of two
 * patterns and then name a real day, and anything else is invalid.
 */
const monthDayYear = /^(?<month>\d{1,2})\/(?<day>\d{1,2})\/(?<year>\d{2,4})$/;
const yearMonthDay = /^(?<year>\d{4})-(?<month>\d{1,2})-(?<day>\d{1,2})$/;

/** The date library's own dates. */
const isLibraryDate = (value: unknown): value is { isValid(): boolean } =>
  typeof value === "object" && value !== null && "isValid" in value;

const isCalendarDay = (year: number, month: number, day: number) => {
  // Date.UTC rolls an impossible day over: 2/30/2020 becomes March 1, so the month no longer
  // agrees.
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
};

/** Tells whether a date, "4/15/2020", "4/15/20" or "2020-4-15" is a day of the calendar. */
export const isValidDate = (value: unknown): boolean => {
  if (value instanceof Date) return !Number.isNaN(value.getTime());
  if (isLibraryDate(value)) return value.isValid();
  if (typeof value !== "string") return false;

  const parts = (monthDayYear.exec(value) ?? yearMonthDay.exec(value))?.groups;
  if (!parts) return false;
  const { year = "", month, day } = parts;
  // A year of two digits falls in the 2000s, so "4/15/20" is checked as 2020.
  return isCalendarDay(Number(year.length === 2 ? `20${year}` : year), Number(month), Number(day));
};
