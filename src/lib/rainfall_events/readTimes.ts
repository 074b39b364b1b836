import dayjs, { type Dayjs } from "dayjs";
import type { RainfallEvent } from "@/collection/graphql/generated";

/** When a rain began and ended, on the calendar of whoever reads it. */
export interface RainTimes {
  start: Dayjs;
  end: Dayjs;
  /** Calendar days from the rain's start to today; 1 is yesterday. */
  startDaysAgo: number;
  endDaysAgo: number;
  /** Whole months. */
  endMonthsAgo: number;
  /** Calendar days from the start to the end; 0 within one day. */
  duration: number;
}

/** Nothing when a time is missing or unreadable. */
export const readTimes = ({ startTime, endTime }: RainfallEvent): RainTimes | undefined => {
  if (!startTime || !endTime) return undefined;
  const [start, end] = [dayjs(startTime), dayjs(endTime)];
  if (!start.isValid() || !end.isValid()) return undefined;
  const today = dayjs().startOf("day");
  return {
    start,
    end,
    startDaysAgo: today.diff(start.startOf("day"), "day"),
    endDaysAgo: today.diff(end.startOf("day"), "day"),
    endMonthsAgo: today.diff(end.startOf("day"), "month"),
    duration: end.startOf("day").diff(start.startOf("day"), "day"),
  };
};
