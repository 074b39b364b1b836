/**
 * Writes days in English by splitting their text, without a `Date` that a time zone could shift.
 */
const months = "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec".split(" ");

/** "2024-04-05" reads "Apr 5", whatever the time zone. */
export const formatDay = (day: string): string => {
  // `Number` drops the leading zeros: "04" becomes 4, and `months[3]` is "Apr".
  const [, month = 0, date = 0] = day.split("-").map(Number);
  return `${months[month - 1] ?? ""} ${date}`.trim();
};

/** "2024-04-05" reads "Apr 5, 2024". */
export const formatFullDay = (day: string): string => `${formatDay(day)}, ${day.slice(0, 4)}`;
