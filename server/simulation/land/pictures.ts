import type { MultiPolygon, Polygon, Position } from "geojson";
import { type Color, mix } from "../../pictures/colors.ts";
import { drawField } from "../../pictures/drawField.ts";
import { getFertility, getGrowth } from "./vigour.ts";

type Land = Polygon | MultiPolygon;

const soil: Color = [126, 104, 78];
const leaves: Color = [58, 94, 44];
const ramp: readonly Color[] = [
  [165, 0, 38],
  [244, 109, 67],
  [254, 224, 139],
  [166, 217, 106],
  [0, 104, 55],
];

const colorOf = (value: number): Color => {
  const step = Math.min(Math.max(value, 0), 0.999) * (ramp.length - 1);
  return mix(ramp[Math.floor(step)], ramp[Math.ceil(step)], step % 1);
};

/** What grows on a spot on a day, from 0 to 1. */
const getVigour = (place: Position, date: string) => {
  const growth = getGrowth(date);
  return growth * (0.55 + 0.45 * getFertility(place));
};

/** The satellite pictures of a field on a day, by their kind. */
export const satellitePictures: Record<string, (land: Land, date: string) => Buffer> = {
  RGB: (land, date) =>
    drawField(land, (place) => {
      const light = 0.75 + 0.5 * getFertility(place);
      const color = mix(soil, leaves, getVigour(place, date));
      return mix([0, 0, 0], color, light);
    }),
  NDVI: (land, date) => drawField(land, (place) => colorOf(getVigour(place, date))),
  // Good and poor spots side by side, however far the crop is.
  NDVI_relative: (land) => drawField(land, (place) => colorOf(1.4 * getFertility(place) - 0.2)),
};

/** A yield map: the higher the yield between the least and the most of the field, the lighter. */
export const drawYield = (land: Land) =>
  drawField(land, (place) => {
    const value = 1 + Math.round(254 * getFertility(place));
    return [value, value, value];
  });
