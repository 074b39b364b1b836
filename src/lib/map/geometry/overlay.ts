import bbox from "@turf/bbox";
import bboxPolygon from "@turf/bbox-polygon";
import difference from "@turf/difference";
import { feature, featureCollection } from "@turf/helpers";
import intersect from "@turf/intersect";
import type { Feature, Geometry, MultiPolygon, Polygon } from "geojson";
import { isEqual } from "lodash-es";
import { calculateAcreage } from "./acreage";

export type Area = Polygon | MultiPolygon;
type Shape = Feature<Geometry | null> | Geometry | null | undefined;

/** The polygons of a shape, or nothing for a point, a line or a shape not drawn yet. */
export const getArea = (shape: Shape): Area | null => {
  const geometry = shape?.type === "Feature" ? shape.geometry : shape;
  return geometry?.type === "Polygon" || geometry?.type === "MultiPolygon" ? geometry : null;
};

/** The exact intersection is slow, and most shapes lie side by side. */
const mayOverlap = (first: Area, second: Area): boolean => {
  const [a, b] = [bbox(first), bbox(second)];
  const [west, south] = [Math.max(a[0], b[0]), Math.max(a[1], b[1])];
  const [east, north] = [Math.min(a[2], b[2]), Math.min(a[3], b[3])];
  return (
    west < east && south < north && calculateAcreage(bboxPolygon([west, south, east, north])) > 0
  );
};

// Crops that follow each other in a year often cover the same land, so equal shapes are told apart first.

/** What two shapes share, if that is large enough to have an acreage. */
export const getIntersection = (first: Shape, second: Shape): Feature<Area> | null => {
  const [a, b] = [getArea(first), getArea(second)];
  if (!a || !b || !mayOverlap(a, b)) return null;
  if (isEqual(a, b)) return feature(a);
  return intersect(featureCollection([feature(a), feature(b)]));
};

/** What is left of a shape without another. */
export const getDifference = (shape: Shape, other: Shape): Feature<Area> | null => {
  const [a, b] = [getArea(shape), getArea(other)];
  if (!a || !b) return a && feature(a);
  if (isEqual(a, b)) return null;
  return difference(featureCollection([feature(a), feature(b)]));
};
