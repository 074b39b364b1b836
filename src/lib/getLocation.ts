import type { Geometry, Position } from "geojson";

/** In the Midwest. */
export const DEFAULT_COORDINATES = "41.588822,-93.620309";
/** Counts degrees; fields nearer than this are neighbours. */
const NEIGHBOUR_DISTANCE = 0.06 / Math.SQRT2;

interface FarmPlace {
  address?: string | null;
  city?: string | null;
  postalCode?: string | null;
  /** "latitude,longitude" of the farm's address or town. */
  latlng?: string | null;
}

interface LocationInput {
  enterprise?: FarmPlace | null;
  fields?: readonly { centroid?: Geometry | null }[];
}

const getDistance = (a: Position, b: Position) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** The first of the fields with the most neighbours. */
const findFieldsCenter = (centroids: Position[]): Position | undefined => {
  const countNeighbours = (centroid: Position) =>
    centroids.filter((other) => getDistance(centroid, other) < NEIGHBOUR_DISTANCE).length;
  const counts = centroids.map(countNeighbours);
  return centroids[counts.indexOf(Math.max(...counts))];
};

/** Positions at or next to 0,0 stand for missing data. */
const isMissing = ([longitude, latitude]: Position) =>
  Math.trunc(longitude) === 0 && Math.trunc(latitude) === 0;

/** Where a map of the farm opens, as "latitude,longitude". */
export const getLocation = ({ enterprise, fields = [] }: LocationInput): string => {
  if (enterprise?.address && enterprise.latlng) return enterprise.latlng;

  const centroids = fields.flatMap(({ centroid }) =>
    centroid?.type === "Point" && centroid.coordinates.length ? [centroid.coordinates] : [],
  );
  const center = findFieldsCenter(centroids);
  if (center && !isMissing(center)) return `${center[1]},${center[0]}`;

  const hasTown = enterprise?.city || enterprise?.postalCode;
  return (hasTown && enterprise.latlng) || DEFAULT_COORDINATES;
};
