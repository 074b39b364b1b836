import type { Geometry, Position } from "geojson";

const isWithin = (value: unknown, limit: number) =>
  typeof value === "number" && Math.abs(value) <= limit;

const isPosition = (value: unknown): value is Position =>
  Array.isArray(value) && isWithin(value[0], 180) && isWithin(value[1], 90);

const isRing = (value: unknown) =>
  Array.isArray(value) &&
  value.length >= 4 &&
  value.every(isPosition) &&
  String(value[0]) === String(value.at(-1));

const isPolygon = (value: unknown) =>
  Array.isArray(value) && value.length > 0 && value.every(isRing);

const tests: Record<string, (coordinates: unknown) => boolean> = {
  Point: isPosition,
  Polygon: isPolygon,
  MultiPolygon: (value) => Array.isArray(value) && value.length > 0 && value.every(isPolygon),
};

/** Finer outlines would keep the server busy whenever somebody looks at the land. */
const mostNumbers = 100_000;

const countNumbers = (coordinates: unknown): number =>
  Array.isArray(coordinates)
    ? coordinates.reduce((count: number, part) => count + countNumbers(part), 0)
    : 1;

/** Whether a sent value is a whole GeoJSON geometry of one of these types. */
export const isShape = (value: unknown, types: readonly Geometry["type"][]): value is Geometry => {
  const { type, coordinates } = Object(value);
  if (!types.includes(type) || !tests[type]?.(coordinates)) return false;
  return countNumbers(coordinates) <= mostNumbers;
};

/** Whether a sent value is a drawn circle: its polygon, with the middle and the radius beside it. */
export const isCircle = (value: unknown) => {
  const { type, geometry, properties } = Object(value);
  const { centroid, radius } = Object(properties);
  return (
    type === "Feature" &&
    isShape(geometry, ["Polygon"]) &&
    isShape(centroid, ["Point"]) &&
    radius > 0
  );
};
