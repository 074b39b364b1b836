import dayjs, { type ConfigType } from "dayjs";

const words: Record<number, string> = { [-1]: "Yesterday", 0: "Today", 1: "Tomorrow" };

/** A day in words while it is near, as "Today" or "Tuesday"; else as "03/09/2024". */
export const formatCalendarDay = (date: ConfigType): string => {
  const day = dayjs(date).startOf("day");
  const distance = day.diff(dayjs().startOf("day"), "day");
  return words[distance] ?? day.format(Math.abs(distance) < 7 ? "dddd" : "MM/DD/YYYY");
};
