import type { GeoJSON as AnyGeoJSON, Position } from "geojson";

type ChangeRing = (ring: Position[]) => Position[];

/** A copy whose polygon rings are changed; everything else is kept as it is. */
const mapRings = <Shape extends AnyGeoJSON | null>(shape: Shape, change: ChangeRing): Shape => {
  switch (shape?.type) {
    case "Polygon":
      return { ...shape, coordinates: shape.coordinates.map(change) };
    case "MultiPolygon":
      return { ...shape, coordinates: shape.coordinates.map((rings) => rings.map(change)) };
    case "Feature":
      return { ...shape, geometry: mapRings(shape.geometry, change) };
    case "FeatureCollection":
      return { ...shape, features: shape.features.map((feature) => mapRings(feature, change)) };
    default:
      return shape;
  }
};

/** Positive for a ring that runs clockwise on a map with north up. */
const getSignedArea = (ring: Position[]): number => {
  let sum = 0;
  for (let index = 1; index < ring.length; index++) {
    const [previous, next] = [ring[index - 1], ring[index]];
    sum += (next[0] + previous[0]) * (previous[1] - next[1]);
  }
  return sum / 2;
};

/** On a map with north up. */
export const isClockwise = (ring: Position[]): boolean => getSignedArea(ring) >= 0;

/** Winds every ring clockwise, holes too. */
export const forceRHR = <Shape extends AnyGeoJSON | null>(shape: Shape): Shape =>
  mapRings(shape, (ring) => (isClockwise(ring) ? ring : [...ring].reverse()));

const roundToMillimetre = (degrees: number) => Math.round(degrees * 1e8) / 1e8;

/** Rounds polygon coordinates to 8 decimals; points keep theirs. */
export const roundGeometry = <Shape extends AnyGeoJSON | null>(shape: Shape): Shape =>
  mapRings(shape, (ring) => ring.map((position) => position.map(roundToMillimetre)));
