import { fromDay, toDay, today } from "../../calendar.ts";

/** What was measured on one day. */
export interface Reading {
  date: string;
  amount: number;
}

/** Measures each day from the first to the last, both included and counted since 1970. */
export type Measure = (first: number, last: number) => Reading[];

const YEARS = 10;
/** Any year that has a February 29. */
const LEAP_YEAR = 2024;

/** For each calendar day what was usual in the last ten whole years. */
export const getAverages = (measure: Measure, digits: number) => {
  const thisYear = Number(fromDay(today()).slice(0, 4));
  const readings = measure(toDay(`${thisYear - YEARS}-01-01`), toDay(`${thisYear}-01-01`) - 1);
  const amounts = new Map<string, number[]>();
  for (const { date, amount } of readings) {
    const calendarDay = date.slice(5);
    amounts.set(calendarDay, [...(amounts.get(calendarDay) ?? []), amount]);
  }
  const first = toDay(`${LEAP_YEAR}-01-01`);
  return Array.from({ length: 366 }, (_, index) => {
    const calendarDay = fromDay(first + index).slice(5);
    const [month, day] = calendarDay.split("-").map(Number);
    const measured = amounts.get(calendarDay) ?? [];
    const average = measured.reduce((sum, amount) => sum + amount, 0) / measured.length;
    return { month, day, amount: Number(average.toFixed(digits)) };
  });
};
