import dayjs, { type Dayjs } from "dayjs";

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Hours and days are counted since 1970: hours on the world's clock, days on the calendar. */
export const toHour = (moment: Date | Dayjs) => Math.floor(moment.valueOf() / HOUR);
export const fromHour = (hour: number) => new Date(hour * HOUR);
export const toDay = (date: string) => Date.parse(date) / DAY;
export const fromDay = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

/** Whether it is a day of the calendar, written YYYY-MM-DD. */
export const isDay = (value: unknown): value is string =>
  typeof value === "string" && !Number.isNaN(toDay(value)) && fromDay(toDay(value)) === value;

/** The calendar day of an hour, where this server stands. */
export const dayOfHour = (hour: number) => {
  const moment = fromHour(hour);
  return Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / DAY;
};

/** The first hour of a calendar day. */
export const hourOfDay = (day: number) => toHour(dayjs(fromDay(day)));

export const today = () => toDay(dayjs().format("YYYY-MM-DD"));
