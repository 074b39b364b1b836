import type { GeoJSON as AnyGeoJSON, Position } from "geojson";
import { toRadians } from "./mercator";

/** The equatorial radius. Stored acreage was measured on it, so no library's own figure will do. */
const EARTH_RADIUS_IN_METRES = 6378137;
const ACRES_PER_SQUARE_METRE = 0.000247105;

/** Spherical excess after Chamberlain and Duquette; positive whatever the winding. */
const getRingArea = (ring: Position[]): number => {
  // The last position repeats the first.
  const count = ring.length - 1;
  let sum = 0;
  for (let index = 0; index < count; index++) {
    const [west] = ring[(index + count - 1) % count];
    const [east] = ring[(index + 1) % count];
    sum += toRadians(east - west) * Math.sin(toRadians(ring[index][1]));
  }
  return Math.abs((sum * EARTH_RADIUS_IN_METRES ** 2) / 2);
};

const getPolygonArea = ([outer, ...holes]: Position[][]): number =>
  outer ? holes.reduce((area, hole) => area - getRingArea(hole), getRingArea(outer)) : 0;

const sum = (areas: number[]) => areas.reduce((total, area) => total + area, 0);

/** The area on the sphere. Points and lines have none. */
export const getSquareMetres = (geojson: AnyGeoJSON | null): number => {
  switch (geojson?.type) {
    case "Polygon":
      return getPolygonArea(geojson.coordinates);
    case "MultiPolygon":
      return sum(geojson.coordinates.map(getPolygonArea));
    case "Feature":
      return getSquareMetres(geojson.geometry);
    case "FeatureCollection":
      return sum(geojson.features.map(getSquareMetres));
    case "GeometryCollection":
      return sum(geojson.geometries.map(getSquareMetres));
    default:
      return 0;
  }
};

/** Acres with one decimal, as they are shown, compared and stored. */
export const calculateAcreage = (geojson: AnyGeoJSON | null): number =>
  Math.round(getSquareMetres(geojson) * ACRES_PER_SQUARE_METRE * 10) / 10;
