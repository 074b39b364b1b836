import dayjs, { type Dayjs } from "dayjs";
import type { DailyRow } from "@/components/field/weather";
import { sumDecimals } from "@/lib/decimal";

export interface WeeklySum {
  weekly: number;
  /** The sum of all weeks up to this one. */
  ytd: number;
  /** By which the week is called, as "2024-04-15". */
  date: string;
}

/** Weeks start on Sunday, and the first holds January 1. */
const getWeek = (day: Dayjs): number => {
  const newYear = day.startOf("year");
  return Math.floor((day.diff(newYear, "day") + newYear.day()) / 7) + 1;
};

/** The weeks of a year in which anything fell or grew, the newest first. */
export const getWeeklySums = (daily: readonly Pick<DailyRow, "amount" | "date">[]): WeeklySum[] => {
  if (!daily.length) return [];
  const sums: WeeklySum[] = [];
  let anchor = dayjs(daily[0].date).startOf("year");
  let week = 1;
  let weekly = 0;
  const endWeek = () => {
    if (weekly <= 0) return;
    const ytd = sumDecimals([sums.at(-1)?.ytd ?? 0, weekly]);
    sums.push({ weekly, ytd, date: anchor.format("YYYY-MM-DD") });
  };

  for (const { amount, date } of daily) {
    const day = dayjs(date);
    if (day.isAfter(anchor.add(7, "day"))) {
      endWeek();
      weekly = amount;
      // After a gap in the readings, the weeks without any are passed over.
      const gap = getWeek(day) - week;
      anchor = anchor.add(gap >= 3 ? gap - 1 : 1, "week");
      week = getWeek(anchor);
    } else {
      weekly = sumDecimals([weekly, amount]);
    }
  }
  endWeek();
  return sums.reverse();
};
