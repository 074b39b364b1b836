import bbox from "@turf/bbox";
import type { GeoJSON as AnyGeoJSON, Geometry } from "geojson";
import { LatLngBounds } from "leaflet";

const toFourDecimals = (degrees: number) => Math.round(degrees * 1e4) / 1e4;

/** The bounding box as the map takes it; of a list, that of its first geometry. */
export const getBoundsFromGeometry = (geometry: Geometry | Geometry[]): LatLngBounds => {
  const [west, south, east, north] = bbox(Array.isArray(geometry) ? geometry[0] : geometry);
  return new LatLngBounds([south, west], [north, east]);
};

/** The box around any shapes, in steps of about 10 m. Not valid when none has a place. */
export const getMaxBounds = (geojson: AnyGeoJSON | AnyGeoJSON[]): LatLngBounds => {
  const boxes = [geojson].flat().map((shape) => bbox(shape).map(toFourDecimals));
  const [west, south] = [0, 1].map((side) => Math.min(...boxes.map((box) => box[side])));
  const [east, north] = [2, 3].map((side) => Math.max(...boxes.map((box) => box[side])));
  if (!Number.isFinite(west)) return new LatLngBounds([]);
  return new LatLngBounds([south, west], [north, east]);
};
