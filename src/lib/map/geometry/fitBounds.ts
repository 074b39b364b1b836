import bbox from "@turf/bbox";
import type { Geometry } from "geojson";
import { toMercator, toRadians } from "./mercator";

export interface Coordinate {
  lat: number;
  lng: number;
}

/** The north-west and the south-east corner of a picture. */
export interface Corners {
  top_left: Coordinate;
  bottom_right: Coordinate;
}

interface Fit {
  zoom: number;
  center: Coordinate;
  bounds: Corners;
}

/** The closest zoom that a picture is ever framed at. */
const MIN_ZOOM = 17;
const TILE_SIZE = 256;

const requireNumber = (name: string, value: unknown) => {
  if (Number.isNaN(Number(value))) throw new TypeError(`Invalid ${name}: ${value}`);
};

/** The whole zoom at which a geometry fits into so many pixels, with its centre and corners. */
export const fitBounds = (
  geometry: Geometry,
  width: number | string,
  height: number | string,
): Fit => {
  requireNumber("height", height);
  requireNumber("width", width);

  const [west, south, east, north] = bbox(geometry);
  const radiansPerPixel = Math.max(
    toRadians(east - west) / Number(width),
    (toMercator(north) - toMercator(south)) / Number(height),
  );
  const zoom = Math.floor(Math.log2((2 * Math.PI) / radiansPerPixel / TILE_SIZE));

  return {
    zoom: Math.min(zoom, MIN_ZOOM),
    center: { lat: (south + north) / 2, lng: (west + east) / 2 },
    bounds: {
      top_left: { lat: north, lng: west },
      bottom_right: { lat: south, lng: east },
    },
  };
};
