import dayjs, { type Dayjs } from "dayjs";

const DAY = 24 * 60 * 60 * 1000;

const isTimestamp = (value: unknown): value is string =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(Date.parse(value));

/** For "January 1st": the ordinal comes marked as a plain text. */
const getDayPattern = (time: Dayjs) => `MMMM ${dayjs.Ls.en?.ordinal?.(time.date())}`;

/** The time of day for the next 24 hours, else with its day; nothing for what is no timestamp. */
export const formatTimeUntil = (value: unknown): string => {
  if (!isTimestamp(value)) return "";
  const time = dayjs(value);
  const distance = time.valueOf() - Date.now();
  return time.format(
    distance >= 0 && distance <= DAY ? "h:mma" : `h:mma [on] ${getDayPattern(time)}`,
  );
};
