import bbox from "@turf/bbox";
import type { MultiPolygon, Polygon, Position } from "geojson";
import { memoize } from "lodash-es";
import { type Color, mix } from "../../pictures/colors.ts";
import { drawField } from "../../pictures/drawField.ts";
import { createClouds } from "./clouds.ts";
import { getFertility, getGrowth } from "./vigour.ts";

type Land = Polygon | MultiPolygon;

/** A field on a day, as a satellite passes over it. */
export interface View {
  land: Land;
  date: string;
  /** The name of what grows on a spot. */
  cropAt: (place: Position) => string | undefined;
}

const soil: Color = [126, 104, 78];
const leaves: Color = [58, 94, 44];
const cloud: Color = [236, 238, 240];
const shade: Color = [28, 34, 40];
/** As the legend beside the pictures runs, from worse to better. */
const ramp: readonly Color[] = [
  [227, 105, 76],
  [255, 236, 149],
  [65, 162, 89],
];

const colorOf = (value: number): Color => {
  const step = Math.min(Math.max(value, 0), 0.999) * (ramp.length - 1);
  return mix(ramp[Math.floor(step)], ramp[Math.ceil(step)], step % 1);
};

const yearOf = (date: string) => Number(date.slice(0, 4));

const STEPS = 12;

/** The least, the most and the usual fertility of a field in a year. */
export const getFertilityRange = (land: Land, year: number) => {
  const [west, south, east, north] = bbox(land);
  const values = Array.from({ length: STEPS * STEPS }, (_, index) =>
    getFertility(
      [
        west + (((index % STEPS) + 0.5) * (east - west)) / STEPS,
        south + ((Math.floor(index / STEPS) + 0.5) * (north - south)) / STEPS,
      ],
      year,
    ),
  );
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  return { least: Math.min(...values), mean, most: Math.max(...values) };
};

const createVigour = ({ cropAt, date }: View) => {
  const growthOf = memoize((crop?: string) => getGrowth(crop, date));
  const year = yearOf(date);
  return (place: Position) => growthOf(cropAt(place)) * (0.6 + 0.5 * getFertility(place, year));
};

/** A vegetation index says nothing of what lies below a cloud. */
const drawIndex = ({ date, land }: View, valueAt: (place: Position) => number) => {
  const getCloud = createClouds(date);
  return drawField(land, (place) => (getCloud(place) > 0 ? undefined : colorOf(valueAt(place))));
};

/** The satellite pictures of a field on a day, by their kind. */
export const satellitePictures: Record<string, (view: View) => Buffer> = {
  RGB: (view) => {
    const getCloud = createClouds(view.date);
    const getVigour = createVigour(view);
    const year = yearOf(view.date);
    return drawField(view.land, (place) => {
      const light = 0.75 + 0.5 * getFertility(place, year);
      const ground = mix([0, 0, 0], mix(soil, leaves, getVigour(place)), light);
      const shadow = getCloud([place[0] + 0.0016, place[1] + 0.0024]);
      return mix(mix(ground, shade, Math.min(0.45, shadow)), cloud, getCloud(place));
    });
  },
  NDVI: (view) => drawIndex(view, createVigour(view)),
  /** Good and poor spots side by side, however far the crop is. */
  NDVI_relative: (view) => {
    const year = yearOf(view.date);
    const { least, most } = getFertilityRange(view.land, year);
    return drawIndex(view, (place) => (getFertility(place, year) - least) / (most - least));
  },
};

/** A yield map: the higher the yield between the least and the most of the field, the lighter. */
export const drawYield = (land: Land, year: number) => {
  const { least, most } = getFertilityRange(land, year);
  return drawField(land, (place) => {
    const share = (getFertility(place, year) - least) / (most - least);
    const value = Math.min(255, Math.max(1, 1 + Math.round(254 * share)));
    return [value, value, value];
  });
};
