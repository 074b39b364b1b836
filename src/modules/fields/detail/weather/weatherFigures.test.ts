/*
 * Checks the plain functions behind the weather's figures with short series whose sums can be
 * worked out by hand. Nothing is rendered or loaded. The first group covers the weeks of the
 * table, the second the days of the chart, where the rows of getChartRows are handed on to
 * getDayFigures and getRangeSums.
 */
import dayjs from "dayjs";
import { describe, expect, it } from "vitest";
import { getChartRows } from "./chart/getChartRows";
import { getDayFigures } from "./chart/getDayFigures";
import { getRangeSums } from "./chart/getRangeSums";
import { getWeeklySums } from "./getWeeklySums";

/**
 * Both ends are included. A dayjs day never changes, so the loop has to take the new one that add
 * returns.
 */
const listDays = (from: string, to: string) => {
  const days: string[] = [];
  for (let day = dayjs(from); !day.isAfter(to); day = day.add(1, "day")) {
    days.push(day.format("YYYY-MM-DD"));
  }
  return days;
};

describe("weeks", () => {
  // A common year that starts on a Sunday, and a leap year that starts on a Monday.
  it.each(["2023", "2024"])("hold every day of %s, eight in the first", (year) => {
    const days = listDays(`${year}-01-01`, `${year}-12-31`);
    // A new week begins only with a day more than seven days after the last start. January 8 thus
    // still belongs to the first week, which holds 8 × 0.1 = 0.8, and the next ones hold 0.7.
    const weeks = getWeeklySums(days.map((date) => ({ amount: 0.1, date }))).reverse();
    expect(weeks.slice(0, 3)).toEqual([
      { weekly: 0.8, ytd: 0.8, date: `${year}-01-01` },
      { weekly: 0.7, ytd: 1.5, date: `${year}-01-08` },
      { weekly: 0.7, ytd: 2.2, date: `${year}-01-15` },
    ]);
    // Compares exactly, 36.5 or 36.6, so the errors of adding up binary fractions would show here.
    expect(weeks.at(-1)?.ytd).toBe(days.length / 10);
  });

  it("pass over a gap, and leave out those without any rain", () => {
    // January 10 opens a second week, whose sum of 0 is not listed. March 20 lies in week 12, ten
    // further on, so the start moves by nine weeks from January 8 to March 11.
    const readings = [
      { amount: 1, date: "2024-01-02" },
      { amount: 0, date: "2024-01-10" },
      { amount: 2, date: "2024-03-20" },
    ];
    expect(getWeeklySums(readings)).toEqual([
      { weekly: 2, ytd: 3, date: "2024-03-11" },
      { weekly: 1, ytd: 1, date: "2024-01-01" },
    ]);
    expect(getWeeklySums([])).toEqual([]);
  });
});

describe("the chart's days", () => {
  const average = listDays("2024-02-28", "2024-03-02").map((date, index) => {
    const [, month, day] = date.split("-").map(Number);
    return { amount: 0.5, day, month, total: (index + 1) / 2 };
  });
  const daily = [
    { amount: 1, date: "2024-02-28", day: 28, month: 2, total: 1 },
    { amount: 2, date: "2024-02-29", day: 29, month: 2, total: 3 },
    { amount: 3, date: "2024-03-01", day: 1, month: 3, total: 6 },
  ];

  it("leave out February 29, which still counts", () => {
    const rows = getChartRows({ average, daily }, "full", 2024);
    expect(rows.map(({ date, sum }) => [date, sum])).toEqual([
      ["2024-02-28", 1],
      ["2024-03-01", 6],
      ["2024-03-02", undefined],
    ]);
    // March 1 is the third day at 0.5 each, February 29 included.
    expect(rows[1]?.cumAverage).toBe(1.5);
  });

  it("begin with the planting, and so does their total", () => {
    const data = { average, daily, plantingDate: "2024-03-01" };
    const rows = getChartRows(data, "planting", 2024);
    expect(rows.map(({ date }) => date)).toEqual(["2024-03-01", "2024-03-02"]);
    const options = { ...data, aspect: "rainfall", period: "planting" } as const;
    // The total has reached 6 on the planting day, whose own 3 must count: 6 - 6 + 3 = 3.
    expect(getDayFigures(rows[0], rows, options).sum).toBe(3);
  });

  it("are summed up in any direction, and only as far as the year has come", () => {
    const rows = getChartRows({ average, daily }, "full", 2024);
    // The range runs backwards on purpose. March 2 has no reading and adds 0 to this year's sum,
    // but 0.5 to the average.
    const sum = (today: string) => getRangeSums(rows, ["2024-03-02", "2024-03-01"], today);
    expect(sum("2024-03-01")).toMatchObject({ average: 1, first: "2024-03-01", thisYear: 3 });
    expect(sum("2024-02-28").thisYear).toBeUndefined();
  });
});
