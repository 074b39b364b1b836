import type { Geometry, Position } from "geojson";

const isPosition = (value: unknown): value is Position => {
  if (!Array.isArray(value)) return false;
  const [longitude, latitude] = value;
  return Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90;
};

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

/** Whether a sent value is a whole GeoJSON geometry of one of these types. */
export const isShape = (value: unknown, types: readonly Geometry["type"][]): value is Geometry => {
  const { type, coordinates } = Object(value);
  return types.includes(type) && (tests[type]?.(coordinates) ?? false);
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
