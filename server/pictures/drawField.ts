import bbox from "@turf/bbox";
import booleanPointInPolygon from "@turf/boolean-point-in-polygon";
import type { MultiPolygon, Polygon, Position } from "geojson";
import { encodePng } from "./encodePng.ts";

type Color = readonly [red: number, green: number, blue: number];

const LONGEST_SIDE = 200;

/** A picture that fits on the field's bounding box, transparent beside the field. */
export const drawField = (
  geometry: Polygon | MultiPolygon,
  colorAt: (place: Position) => Color,
): Buffer => {
  const [west, south, east, north] = bbox(geometry);
  const shrink = Math.cos((south * Math.PI) / 180);
  const pixel = Math.max((east - west) * shrink, north - south) / LONGEST_SIDE;
  const width = Math.max(1, Math.round(((east - west) * shrink) / pixel));
  const height = Math.max(1, Math.round((north - south) / pixel));
  const pixels = new Uint8Array(width * height * 4);
  for (let y = 0; y < height; y++) {
    const latitude = north - ((y + 0.5) * (north - south)) / height;
    for (let x = 0; x < width; x++) {
      const place = [west + ((x + 0.5) * (east - west)) / width, latitude];
      if (!booleanPointInPolygon(place, geometry)) continue;
      pixels.set([...colorAt(place), 255], (y * width + x) * 4);
    }
  }
  return encodePng({ width, height, pixels });
};
