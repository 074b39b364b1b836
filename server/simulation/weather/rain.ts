import type { Position } from "geojson";
import groupBy from "lodash-es/groupBy.js";
import { dayOfHour, fromDay, fromHour, hourOfDay, today, toHour } from "../../calendar.ts";
import type { Reading } from "./readings.ts";
import { getStorms, type RainyHour, readGauge, type Storm } from "./storms.ts";

/** How long rain counts as recent, as just over, and as worth telling at all, in hours. */
const RECENT = 24;
const JUST_OVER = 3 * 24;
const FORGOTTEN = 31 * 24;
/** So many dry hours part one rain from the next. */
const PAUSE = 12;

const sum = (rain: readonly RainyHour[]) =>
  Math.round(rain.reduce((total, { amount }) => total + amount, 0) * 100) / 100;

interface Hour {
  hour: number;
  startTime: string;
  endTime: string;
}

const getLastHours = (now: number): Hour[] =>
  Array.from({ length: RECENT }, (_, index) => {
    const hour = now - RECENT + index;
    return {
      hour,
      startTime: fromHour(hour).toISOString(),
      endTime: fromHour(hour + 1).toISOString(),
    };
  });

const describeLastDay = (rain: readonly RainyHour[], hours: readonly Hour[]) => {
  const amounts = new Map(rain.map(({ hour, amount }) => [hour, amount]));
  return {
    hourly: hours.map(({ hour, startTime, endTime }) => ({
      amount: amounts.get(hour) ?? 0,
      startTime,
      endTime,
    })),
    total: sum(rain),
  };
};

/** The rain since the last long pause. */
const findLastSpell = (rain: readonly RainyHour[]) => {
  let first = rain.length - 1;
  while (first > 0 && rain[first].hour - rain[first - 1].hour <= PAUSE) first--;
  return rain.slice(first);
};

const describe = (state: string, rain: readonly RainyHour[]) => ({
  state,
  amount: sum(rain),
  startTime: fromHour(rain[0].hour).toISOString(),
  endTime: fromHour(rain[rain.length - 1].hour + 1).toISOString(),
});

const describeEarlierRain = (rain: readonly RainyHour[], now: number) => {
  const latest = rain.at(-1);
  if (!latest) return describe("none", [{ hour: now - FORGOTTEN, amount: 0 }]);
  return describe(now - latest.hour <= JUST_OVER ? "completed" : "past", findLastSpell(rain));
};

/** Reads the gauges of any number of places, for which it looks up the storms only once. */
export const openGauges = (ownStorms: readonly Storm[]) => {
  const now = toHour(new Date());
  const storms = [...getStorms(now - FORGOTTEN, now), ...ownStorms];
  const hours = getLastHours(now);
  return (place: Position) => {
    const rain = readGauge(storms, place, now - FORGOTTEN, now);
    const lastDay = rain.filter(({ hour }) => hour >= now - RECENT);
    return {
      last24: describeLastDay(lastDay, hours),
      // The last day counts as one rain: its amount is what the hourly readings add up to.
      recent: lastDay.length ? describe("recent", lastDay) : describeEarlierRain(rain, now),
    };
  };
};

/** The inches of each day up to now. */
export const measureRain = (
  place: Position,
  ownStorms: readonly Storm[],
  first: number,
  last: number,
): Reading[] => {
  const [from, to] = [hourOfDay(first), Math.min(hourOfDay(last + 1), toHour(new Date()))];
  const storms = [...getStorms(from, to), ...ownStorms];
  const days = groupBy(readGauge(storms, place, from, to), ({ hour }) => dayOfHour(hour));
  const count = Math.max(0, Math.min(last, today()) - first + 1);
  return Array.from({ length: count }, (_, index) => ({
    date: fromDay(first + index),
    amount: sum(days[first + index] ?? []),
  }));
};
