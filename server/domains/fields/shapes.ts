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

/**
 * Counts corners, times the ways around the land that its outlines are long. Maps find out where lines
 * cross: for a field that was scribbled over and over, that takes minutes.
 */
const mostTangled = 300_000;

const isScribble = (outlines: Position[][]) => {
  let [corners, length] = [0, 0];
  let [west, south, east, north] = [180, 90, -180, -90];
  for (const ring of outlines) {
    corners += ring.length;
    for (const [index, [x, y]] of ring.entries()) {
      const [fromX, fromY] = ring[index && index - 1];
      length += Math.hypot(x - fromX, y - fromY);
      [west, east] = [Math.min(west, x), Math.max(east, x)];
      [south, north] = [Math.min(south, y), Math.max(north, y)];
    }
  }
  const around = 2 * (east - west + north - south);
  return (corners * length) / around > mostTangled;
};

/** Whether a sent value is a whole GeoJSON geometry of one of these types. */
export const isShape = (value: unknown, types: readonly Geometry["type"][]): value is Geometry => {
  const { type, coordinates } = Object(value);
  if (!types.includes(type) || !tests[type]?.(coordinates)) return false;
  if (countNumbers(coordinates) > mostNumbers) return false;
  return type === "Point" || !isScribble(type === "Polygon" ? coordinates : coordinates.flat());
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
