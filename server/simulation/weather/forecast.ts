import type { Position } from "geojson";
import { dayOfHour, fromDay, fromHour, hourOfDay, toHour } from "../../calendar.ts";
import { getNoise } from "../noise.ts";
import { getClimate } from "./climate.ts";
import { getTemperatures } from "./heat.ts";
import { getStorms, type RainyHour, readGauge, type Storm } from "./storms.ts";

const DAY = 24;
/** So many dry hours part one rain from the next. */
const PAUSE = 2;

/** The rain that is falling in the given hour, or the first of the day after it. */
const findNextRain = (rain: readonly RainyHour[], now: number) => {
  const isPause = (index: number) =>
    index === rain.length || rain[index].hour - rain[index - 1].hour > PAUSE;
  let first = 0;
  for (let index = 1; index <= rain.length; index++) {
    if (!isPause(index)) continue;
    if (rain[index - 1].hour >= now) return { start: rain[first], end: rain[index - 1].hour + 1 };
    first = index;
  }
  return undefined;
};

const describeNextRain = (storms: readonly Storm[], place: Position, now: number) => {
  const rain = readGauge(storms, place, now - DAY, now + 2 * DAY);
  const next = findNextRain(rain, now);
  if (!next || next.start.hour >= now + DAY) return { rainStartProbability: 0 };
  const wait = next.start.hour - now;
  return {
    rainStartIntensity: next.start.amount,
    // The later the rain, the less sure anybody can be of it.
    rainStartProbability: wait <= 0 ? 100 : 90 - 5 * Math.floor(wait / 3),
    rainStartTime: fromHour(next.start.hour).toISOString(),
    rainEndTime: fromHour(next.end).toISOString(),
  };
};

const directions = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];

/** Where the wind comes from. */
const getWindDirection = (hour: number) =>
  directions[Math.floor(getNoise([hour, 8], 30) * directions.length)];

const getGust = (hour: number) => {
  const { gust } = getClimate(hour / 24);
  const afternoon = Math.cos(((fromHour(hour).getHours() - 15) / 24) * 2 * Math.PI);
  return gust * (0.5 + 0.9 * getNoise([hour, 9], 20)) * (0.85 + 0.15 * afternoon);
};

/** The strongest gust from the first hour to before the last, in miles per hour. */
const findStrongestGust = (from: number, to: number) => {
  let strongest = { hour: from, gust: 0 };
  for (let hour = from; hour < to; hour++) {
    const gust = getGust(hour);
    if (gust > strongest.gust) strongest = { hour, gust };
  }
  return {
    windGust: Math.round(strongest.gust),
    windGustTime: fromHour(strongest.hour).toISOString(),
  };
};

/** From a quarter to five in December to ten to nine in June. */
const isBeforeSunset = (moment: Date) => {
  const season = Math.cos(((toHour(moment) / 24 - 172) / 365.25) * 2 * Math.PI);
  return moment.getHours() + moment.getMinutes() / 60 < 18.8 + 2.05 * season;
};

/** The day and the week that begin with a moment, which may lie in the past. */
export const forecast = (ownStorms: readonly Storm[], place: Position, moment: Date) => {
  const now = toHour(moment);
  const today = dayOfHour(now);
  const storms = [...getStorms(now - DAY, now + 2 * DAY), ...ownStorms];
  const { high, low } = getTemperatures(place, today);
  return {
    dailyForecast: {
      ...describeNextRain(storms, place, now),
      ...findStrongestGust(now, now + DAY),
      isBeforeSunset: isBeforeSunset(moment),
      temperatureMaxF: high,
      temperatureMinF: low,
      windDirection: getWindDirection(now),
    },
    weeklyForecast: Array.from({ length: 7 }, (_, index) => ({
      date: fromDay(today + index),
      ...findStrongestGust(hourOfDay(today + index), hourOfDay(today + index + 1)),
    })),
  };
};
