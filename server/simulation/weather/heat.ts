import type { Position } from "geojson";
import { fromDay, today } from "../../calendar.ts";
import { getNoise } from "../noise.ts";
import { getClimate } from "./climate.ts";
import type { Reading } from "./readings.ts";

/** The extremes of a day, in degrees Fahrenheit. */
export interface Temperatures {
  high: number;
  low: number;
}

/** The highest and lowest temperature of a day, counted since 1970. */
export const getTemperatures = (place: Position, day: number): Temperatures => {
  const { high, low } = getClimate(day);
  const swing = (degrees: number, days: number) => degrees * (getNoise([day, 0], days) - 0.5);
  // Warm and cold spells come and go within days, and a season has a mind of its own.
  const spell = swing(10, 1) + swing(24, 3.5) + swing(8, 60);
  const hollow = 2.4 * (getNoise(place, 0.05) - 0.5);
  const clouds = swing(8, 1.7);
  return {
    high: Math.round(high + spell + hollow - clouds),
    low: Math.round(low + spell - hollow + clouds),
  };
};

/** The temperatures between which a crop grows, in degrees Fahrenheit. */
export interface HeatRange {
  base: number;
  ceiling?: number;
}

/** Growing degree days: how far the day's middle lies above the base, no temperature counting beyond the range. */
const getGrowingDegrees = ({ high, low }: Temperatures, { base, ceiling = 200 }: HeatRange) => {
  const within = (degrees: number) => Math.min(Math.max(degrees, base), Math.max(base, ceiling));
  return (within(high) + within(low)) / 2 - base;
};

/** The heat of each day that is over. */
export const measureHeat = (
  place: Position,
  range: HeatRange,
  first: number,
  last: number,
): Reading[] => {
  const count = Math.max(0, Math.min(last + 1, today()) - first);
  return Array.from({ length: count }, (_, index) => ({
    date: fromDay(first + index),
    amount: getGrowingDegrees(getTemperatures(place, first + index), range),
  }));
};
