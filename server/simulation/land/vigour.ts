import type { Position } from "geojson";
import { getNoise } from "../noise.ts";

const getLasting = (place: Position) =>
  0.65 * getNoise(place, 0.0028) + 0.25 * getNoise(place, 0.0009) + 0.1 * getNoise(place, 0.0002);

/**
 * How well a spot of land does beside its neighbours, from 0 to 1. Good spots stay good ones, but a wet
 * year and a dry year favour other hills and hollows.
 */
export const getFertility = (place: Position, year: number): number => {
  const [longitude, latitude] = place;
  return 0.75 * getLasting(place) + 0.25 * getNoise([longitude + year, latitude], 0.0021);
};

type Stage = readonly [day: string, cover: number];

/** How much of the ground a crop covers, from 0 to 1, and on what day of the year. */
const seasons: Partial<Record<string, readonly Stage[]>> = {
  Corn: [
    ["05-12", 0.06],
    ["06-08", 0.25],
    ["07-05", 0.88],
    ["08-20", 1],
    ["09-18", 0.45],
    ["10-08", 0.12],
  ],
  Soybeans: [
    ["05-24", 0.06],
    ["06-20", 0.28],
    ["07-25", 0.95],
    ["08-28", 0.98],
    ["09-17", 0.4],
    ["09-30", 0.08],
  ],
  Oats: [
    ["04-12", 0.08],
    ["05-12", 0.62],
    ["06-12", 0.92],
    ["07-08", 0.42],
    ["07-24", 0.12],
  ],
  // It is cut three times.
  Alfalfa: [
    ["04-01", 0.2],
    ["06-01", 0.92],
    ["06-04", 0.3],
    ["07-05", 0.9],
    ["07-08", 0.3],
    ["08-10", 0.88],
    ["08-13", 0.3],
    ["10-05", 0.7],
    ["11-15", 0.25],
  ],
};

/** Weeds come up where nobody has planted. */
const fallow: readonly Stage[] = [
  ["04-20", 0.08],
  ["07-01", 0.42],
  ["09-10", 0.38],
  ["11-01", 0.1],
];

const dayOfYear = (day: string) =>
  Date.parse(`2025-${day === "02-29" ? "02-28" : day}`) / 86_400_000;

/** How much of the ground is green on a date where the named crop grows. */
export const getGrowth = (crop: string | undefined, date: string): number => {
  const stages = (crop && seasons[crop]) || fallow;
  const day = dayOfYear(date.slice(5));
  const next = stages.findIndex(([start]) => dayOfYear(start) > day);
  if (next === 0) return stages[0][1];
  if (next < 0) return stages[stages.length - 1][1];
  const [[start, from], [end, to]] = [stages[next - 1], stages[next]];
  return from + ((to - from) * (day - dayOfYear(start))) / (dayOfYear(end) - dayOfYear(start));
};
