/*
 * Checks how a field's crops, plantings and daily readings become a weather summary, totals and
 * chart rows, calling the functions through the folder's index. The clock stands still late on
 * June 2, 2021, and the plantings lie on either side of that day, so a result shows whether a
 * future one was left out. Crops and query answers come from two small builders; the functions
 * under test are called directly, with nothing rendered or requested.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { GetFieldCropsAndActivitiesQuery } from "@/collection/graphql/generated";
import {
  buildSummaryData,
  calculateHeatAndRainfallTotals,
  findLatestActivity,
  getGDDDefaults,
  transformDailyWeatherReadings,
  transformHistoricalWeatherReadings,
} from ".";

// Only Date is replaced, so real timers keep running. At 23:30 local time the UTC day may already
// be June 3, so a last day taken in UTC could let in a planting of tomorrow.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2021-06-02T23:30:00") });
});
afterEach(() => {
  vi.useRealTimers();
});

const toCrop = (id: number, gddTbase: number | null, gddTceil: number | null = null) => ({
  id,
  acreage: 80,
  cropYear: 2021,
  plantingDate: null,
  commodity: { id, gddTbase, gddTceil, name: `Crop ${id}` },
  field: { id: 7, name: "North Pivot" },
});
const corn = toCrop(1, 50, 86);
const oats = toCrop(2, 40);
const centroid: GeoJSON.Point = { type: "Point", coordinates: [-93.4, 42] };

/**
 * The activities are a list even when empty, so listPlantings takes them and never falls back on
 * the crops' own planting dates.
 */
const summarize = (
  crops: GetFieldCropsAndActivitiesQuery["crops"],
  plantings: [date: string, crop: typeof corn][],
): GetFieldCropsAndActivitiesQuery => ({
  crops,
  field: { id: 7, centroid },
  plantingActivities: plantings.map(([date, crop], id) => ({ id, date, crop })),
});

it("finds the latest activity up to a day, of several the first", () => {
  const activities = [
    { id: 1, date: "2021-05-01" },
    { id: 2, date: "2021-06-02" },
    { id: 3, date: "2021-06-02" },
    { id: 4, date: "2021-06-03" },
    { id: 5, date: null },
  ];
  // Two activities share June 2, and maxBy keeps the first of equals: 2, not 3. The one of June 3
  // is still to come, and the one without a date is dropped.
  expect(findLatestActivity(activities, new Date())?.id).toBe(2);
  expect(findLatestActivity(activities, new Date("2021-04-30T12:00:00"))).toBeUndefined();
});

describe("the summary of a crop year", () => {
  it("begins with the year when nothing was planted", () => {
    expect(buildSummaryData(summarize([corn], []), 2021)).toEqual({
      centroid,
      cropYear: 2021,
      startOfCropYear: "2021-01-01",
      endOfCropYear: "2021-12-31",
      fieldId: 7,
      plantingDate: "2021-01-01",
      hasPlantedInYear: false,
      gddTbase: 50,
      gddTceil: 86,
    });
  });

  // For 2021 the limit is June 2, which leaves out June 9. For 2022 it is December 31, 2022, so
  // May 9 counts though it is still ahead. For 2020 all three come too late, and January 1 stands
  // in.
  it.each([
    [2021, "2021-05-02", true],
    [2022, "2022-05-09", true],
    [2020, "2020-01-01", false],
  ])("counts plantings of %s up to today, or up to another year's end", (year, date, isPlanted) => {
    const plantings = summarize(
      [corn],
      [
        ["2021-05-02", corn],
        ["2021-06-09", corn],
        ["2022-05-09", corn],
      ],
    );
    expect(buildSummaryData(plantings, year)).toMatchObject({
      plantingDate: date,
      hasPlantedInYear: isPlanted,
    });
  });
});

// A single crop wins without a look at the plantings, hence 50 though oats were planted. With two
// crops a past planting decides; one on June 9 doesn't count yet, so the last crop in the list
// gives 40.
it.each([
  ["the only crop, planted or not", [corn], [["2021-05-02", oats]], 50],
  ["the crop planted last", [corn, oats], [["2021-05-02", corn]], 50],
  ["the last crop while none is planted", [corn, oats], [["2021-06-09", corn]], 40],
  ["no crop", [], [], undefined],
] as const)("takes the heat range of %s", (_, crops, plantings, base) => {
  const raw = summarize(
    [...crops],
    plantings.map(([date, crop]) => [date, crop]),
  );
  expect(getGDDDefaults(raw).gddTbase).toBe(base);
});

describe("totals", () => {
  // The second entry for 01-01 replaces the first, 01-03 has no average and adds 0, and 01-04 has
  // no reading and is ignored. That leaves 0.1 + 0.2 = 0.3 beside 3 × 0.2 = 0.6, a change of 1.
  const averages = [
    { lookup: "01-01", amount: 9 },
    { lookup: "01-01", amount: 0.1 },
    { lookup: "01-02", amount: 0.2 },
    { lookup: "01-04", amount: 5 },
  ];

  it("stand beside the average of the same days", () => {
    const daily = ["01-01", "01-02", "01-03"].map((lookup) => ({ lookup, amount: 0.2 }));
    const { dailyTotal, historicalTotal, percentChange } = calculateHeatAndRainfallTotals(
      daily,
      averages,
    );
    // Compared exactly: plain floating-point addition would give 0.30000000000000004 for the
    // average.
    expect([dailyTotal, historicalTotal]).toEqual([0.6, 0.3]);
    expect(percentChange).toBeCloseTo(1);
  });

  it("have no comparison without an average", () => {
    expect(calculateHeatAndRainfallTotals(undefined, averages)).toEqual({
      dailyTotal: 0,
      historicalTotal: 0,
      percentChange: Number.NaN,
    });
  });
});

it("adds up the days exactly", () => {
  const daily = ["2021-01-01", "2021-01-02", "2021-01-03"].map((date, index) => ({
    date,
    amount: (index + 1) / 10,
  }));
  const rows = transformDailyWeatherReadings(daily, 3);
  expect(rows.map(({ total }) => total)).toEqual([0.1, 0.3, 0.6]);
  expect(rows[1]).toEqual({ amount: 0.2, date: "2021-01-02", day: 2, month: 1, total: 0.3 });
  const averages = [0.25, 0.2].map((amount, index) => ({ amount, day: index + 1, month: 1 }));
  // Only the total is rounded, half upwards: 0.25 becomes 0.3 and 0.45 becomes 0.5, while the
  // amounts stay as they were.
  expect(transformHistoricalWeatherReadings(averages, 1)).toEqual([
    { amount: 0.25, day: 1, month: 1, total: 0.3 },
    { amount: 0.2, day: 2, month: 1, total: 0.5 },
  ]);
  expect(transformDailyWeatherReadings(undefined, 1)).toEqual([]);
});
