/** "YYYY-MM-DD", whatever separates its parts or follows them, if the calendar has that day. */
export const isCalendarDate = (value: unknown): boolean => {
  const parts = /^\D*(\d{4})\D*(\d{1,2})\D*(\d{1,2})/.exec(String(value));
  if (!parts) return false;
  const [year = 0, month = 0, day = 0] = parts.slice(1).map(Number);
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
};
