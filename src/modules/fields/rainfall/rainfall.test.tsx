/*
 * Renders the rain of field 7 on the card, in the list row or in both, and checks their words,
 * bars, links and colours. The tests set the rain by calling historicalRainfall and last24Rainfall
 * directly, where undefined means still loading, null a failed load, and a map without the field
 * no rain. Where being in view matters, openViewport comes before the render, and show and hide
 * then play the scrolling.
 */
import { openViewport } from "@test/viewport";
import { act, render, screen } from "@testing-library/react";
import dayjs from "dayjs";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  historicalRainfall,
  last24Rainfall,
  type RecentRainfall,
} from "@/collection/graphql/weather";
import { FieldIndexContext, type RenderStrategy } from "../FieldIndexContext";
import { RainfallHistogram, RainfallSummary } from ".";

/**
 * Counted from the start of the current hour, so that times fall on full hours as the chart's
 * labels need: at 14:25, ago(2) is 12:00.
 */
const ago = (hours: number) => dayjs().startOf("hour").subtract(hours, "hour").toISOString();

/**
 * Each rain lasts five hours: with endedAgo 2 it began seven hours ago.
 */
const rain = (state: RecentRainfall["state"], amount: number, endedAgo = 1): RecentRainfall => ({
  state,
  amount,
  startTime: ago(endedAgo + 5),
  endTime: ago(endedAgo),
});

const setRain = (event?: RecentRainfall) =>
  act(() => {
    // Without an event the map is empty, which counts as loaded with no rain for the field.
    historicalRainfall(new Map(event && [[7, event]]));
  });

/**
 * Only the first two hours are wet, 0.3 each, which makes the total of 0.6. The last reading,
 * index 23, ends at ago(0), the start of the current hour.
 */
const lastDay = {
  __typename: "RainOfLastDay",
  total: 0.6,
  hourly: Array.from({ length: 24 }, (_, index) => ({
    __typename: "HourlyRain" as const,
    amount: index < 2 ? 0.3 : 0,
    startTime: ago(24 - index),
    endTime: ago(23 - index),
  })),
} as const;

// Both values live outside the components and outlast a test, so each test starts from the loading
// state.
beforeEach(() => {
  historicalRainfall(undefined);
  last24Rainfall(undefined);
});

// Restoring the clock here also works when the test that fakes the date fails midway.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Undefined means that no chart is drawn, an empty string that a chart is drawn without bars.
 */
const drawsBars = () => document.querySelector("path")?.getAttribute("d");

it("shows the last 24 hours by the hour, and leads to the rainfall page", () => {
  render(<RainfallHistogram fieldId={7} />);
  expect(screen.getByText("Loading rainfall data…")).toBeDefined();
  act(() => {
    last24Rainfall(new Map([[7, { ...lastDay, hourly: [...lastDay.hourly] }]]));
  });
  setRain(rain("recent", 0.596));
  expect(screen.getByRole("heading").textContent).toBe("Rainfall in the last 24 hours");
  expect(screen.getByRole("link", { name: '0.60"' }).getAttribute("href")).toBe(
    "#fields/7/rainfall",
  );
  // Each bar's path starts with one M, so the two wet hours give two, and the dry ones leave no
  // trace.
  expect(drawsBars()?.match(/M/g)).toHaveLength(2);
  // A run of 24 hourly readings has six ends at these hours and one at midnight, so both counts
  // hold at whatever hour the test runs.
  expect(screen.getAllByText(/^(4|8|12) (AM|PM)$/)).toHaveLength(6);
  expect(screen.getAllByText(/^(SUN|MON|TUE|WED|THU|FRI|SAT)$/)).toHaveLength(1);
});

// Card and row must use the same words, hence two matches for each text. The "empty" case is an
// event with an amount of 0, which is treated like no event at all.
it.each([
  ["completed", rain("completed", 0.4, 49), "Last rainfall 2 days ago"],
  ["past", rain("past", 0.4, 24 * 31), "Last rainfall a month ago"],
  ["missing", undefined, "No rainfall data is available"],
  ["empty", rain("recent", 0), "No rainfall data is available"],
])("tells of %s rain in words", async (_, event, text) => {
  const viewport = openViewport();
  last24Rainfall(new Map());
  render([<RainfallHistogram key="card" fieldId={7} />, <RainfallSummary key="row" fieldId={7} />]);
  // The row keeps its loading text until it has been seen, so without this only the card would
  // match.
  await viewport.show();
  setRain(event);
  expect(screen.getAllByText(text)).toHaveLength(2);
});

it("stops loading when the rain can't be had", async () => {
  const viewport = openViewport();
  render([<RainfallHistogram key="card" fieldId={7} />, <RainfallSummary key="row" fieldId={7} />]);
  await viewport.show();
  act(() => {
    historicalRainfall(null);
    last24Rainfall(null);
  });
  expect(screen.getAllByText("Rainfall data could not be loaded")).toHaveLength(2);
});

it("shows when it rained in a row, once the row has been seen", async () => {
  // Only Date is faked, so real timers still run for the awaits. From 5:10 on Wednesday the hour
  // starts at 5:00: rain that ended two hours before it lasted from 10 PM on Tuesday to 3 AM.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2024-06-05T05:10:00") });
  const viewport = openViewport();
  setRain(rain("recent", 0.53, 2));
  render(<RainfallSummary fieldId={7} />);
  expect(screen.getByText("Loading rainfall data…")).toBeDefined();
  await viewport.show();
  expect(screen.getByText("Tue 10pm - Wed 3am")).toBeDefined();
  // Leaving the window again must not bring back the loading text.
  await viewport.hide();
  expect(screen.getByText('0.53"')).toBeDefined();
});

it("highlights a tenth of an inch: rounded on the card, as received in the row", async () => {
  const viewport = openViewport();
  last24Rainfall(new Map());
  setRain(rain("recent", 0.096));
  render([<RainfallHistogram key="card" fieldId={7} />, <RainfallSummary key="row" fieldId={7} />]);
  await viewport.show();
  // Both amounts read 0.10", and the card comes first as it is rendered first. Its 0.096 was
  // rounded to 0.1 and gets the white text of a highlight, while the row's stays below the limit.
  const [card, row] = screen.getAllByText('0.10"').map((amount) => getComputedStyle(amount).color);
  expect(card).toBe("rgb(255, 255, 255)");
  expect(row).not.toBe(card);
});

it.each<[RenderStrategy, boolean]>([
  ["standard", true],
  ["delayed", false],
  ["throttled", false],
])("draws the chart of a %s list at once: %s", async (rainfall, isAtOnce) => {
  const viewport = openViewport();
  const list = {
    onAddCrop: vi.fn(),
    onDeleteField: vi.fn(),
    onEditBoundaries: vi.fn(),
    onEditField: vi.fn(),
    renderStrategy: { card: "standard", rainfall },
    year: 2024,
  } as const;
  last24Rainfall(new Map());
  setRain(rain("recent", 0.5));
  render(
    <FieldIndexContext value={list}>
      <RainfallHistogram fieldId={7} />
    </FieldIndexContext>,
  );
  // Nothing has come into view yet, so only the standard strategy has drawn its chart.
  expect(drawsBars() !== undefined).toBe(isAtOnce);
  await viewport.show();
  // The map holds no readings for the field, so a drawn chart has an empty path.
  expect(drawsBars()).toBe("");
});
