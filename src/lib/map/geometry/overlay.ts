import bbox from "@turf/bbox";
import bboxPolygon from "@turf/bbox-polygon";
import { feature } from "@turf/helpers";
import { ClipType, FillRule, type Path64 } from "clipper2-ts/dist/Core.js";
import { Clipper64, type PolyPath64, PolyTree64 } from "clipper2-ts/dist/Engine.js";
import type { Feature, Geometry, MultiPolygon, Polygon, Position } from "geojson";
import { range } from "lodash-es";
import { calculateAcreage } from "./acreage";
import { isClockwise } from "./rings";

export type Area = Polygon | MultiPolygon;
type Shape = Feature<Geometry | null> | Geometry | null | undefined;

/** The polygons of a shape, or nothing for a point, a line or a shape not drawn yet. */
export const getArea = (shape: Shape): Area | null => {
  const geometry = shape?.type === "Feature" ? shape.geometry : shape;
  return geometry?.type === "Polygon" || geometry?.type === "MultiPolygon" ? geometry : null;
};

/** The clipper counts in whole units, here of a millimetre. */
const UNITS_PER_DEGREE = 1e8;

/** Holes run the other way round. */
const toPath = (ring: Position[], index: number): Path64 => {
  const path = ring.slice(1).map(([longitude, latitude]) => ({
    x: Math.round(longitude * UNITS_PER_DEGREE),
    y: Math.round(latitude * UNITS_PER_DEGREE),
  }));
  return isClockwise(ring) === (index === 0) ? path : path.reverse();
};

const toPaths = (area: Area): Path64[] => {
  const polygons = area.type === "Polygon" ? [area.coordinates] : area.coordinates;
  return polygons.flatMap((rings) => rings.map(toPath));
};

const toRing = ({ poly }: PolyPath64): Position[] => {
  const ring = (poly ?? []).map(({ x, y }) => [x / UNITS_PER_DEGREE, y / UNITS_PER_DEGREE]);
  return [...ring, ring[0]];
};

const getChildren = (path: PolyPath64) => range(path.count).map((index) => path.child(index));

/** Outlines hold their holes, and those the islands in them. */
const toPolygons = (parent: PolyPath64): Position[][][] =>
  getChildren(parent).flatMap((outline) => {
    const holes = getChildren(outline);
    return [[outline, ...holes].map(toRing), ...holes.flatMap(toPolygons)];
  });

const clip = (type: ClipType, first: Area, second: Area): Feature<Area> | null => {
  const clipper = new Clipper64();
  clipper.preserveCollinear = false;
  clipper.addSubject(toPaths(first));
  clipper.addClip(toPaths(second));
  const result = new PolyTree64();
  clipper.execute(type, FillRule.NonZero, result);
  const polygons = toPolygons(result);
  if (!polygons.length) return null;
  return polygons.length === 1
    ? feature({ type: "Polygon", coordinates: polygons[0] })
    : feature({ type: "MultiPolygon", coordinates: polygons });
};

const mayOverlap = (first: Area, second: Area): boolean => {
  const [a, b] = [bbox(first), bbox(second)];
  const [west, south] = [Math.max(a[0], b[0]), Math.max(a[1], b[1])];
  const [east, north] = [Math.min(a[2], b[2]), Math.min(a[3], b[3])];
  return (
    west < east && south < north && calculateAcreage(bboxPolygon([west, south, east, north])) > 0
  );
};

const toPolygonsOf = (area: Area): Position[][][] =>
  area.type === "Polygon" ? [area.coordinates] : area.coordinates;

const outlined = (...rings: Position[][]): Area => ({
  type: "MultiPolygon",
  coordinates: rings.map((ring) => [ring]),
});

/** What a polygon covers, however its outline runs and wherever its holes lie. */
const getCover = ([outline, ...holes]: Position[][]): Area | null =>
  clip(ClipType.Difference, outlined(outline), outlined(...holes))?.geometry ?? null;

/**
 * The shape with all land in it once. Parts may have been dragged over each other, a hole past the
 * edge, and an outline may run through one of its own corners: such a shape would be measured wrong.
 * One that is sound is given back as it is.
 */
export const coverOnce = (area: Area): Area => {
  const covers = toPolygonsOf(area).flatMap((polygon) => getCover(polygon) ?? []);
  const [first, ...others] = covers;
  if (!first) return area;
  const whole = others.reduce<Area>(
    (sum, cover) => clip(ClipType.Union, sum, cover)?.geometry ?? sum,
    first,
  );
  return calculateAcreage(whole) === calculateAcreage(area) ? area : whole;
};

/** What two shapes share, if that is large enough to have an acreage. */
export const getIntersection = (first: Shape, second: Shape): Feature<Area> | null => {
  const [a, b] = [getArea(first), getArea(second)];
  return a && b && mayOverlap(a, b) ? clip(ClipType.Intersection, a, b) : null;
};

/** What is left of a shape without another. */
export const getDifference = (shape: Shape, other: Shape): Feature<Area> | null => {
  const [a, b] = [getArea(shape), getArea(other)];
  if (!a || !b) return a && feature(a);
  return clip(ClipType.Difference, a, b);
};
