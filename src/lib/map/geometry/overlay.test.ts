/*
 * Checks overlays of small squares against areas that can be counted by hand. Shapes lie on a grid
 * near the equator and are measured in grid squares, so the expected numbers don't depend on
 * acres. One table tries intersection and difference on the same pair, the other measures shapes
 * whose parts, holes or outline run into each other.
 */
import type { MultiPolygon, Position } from "geojson";
import { describe, expect, it } from "vitest";
import { calculateAcreage } from "./acreage";
import { coverOnce, getDifference, getIntersection } from "./overlay";

/** Hundredths of a degree, some 200 acres a square. */
const box = (west: number, south: number, size: number): Position[] =>
  [
    [0, 0],
    [0, size],
    [size, size],
    [size, 0],
    [0, 0],
  ].map(([x, y]) => [-93 + (west + x) / 100, 0.01 + (south + y) / 100]);
/**
 * Each argument is one polygon, its outline first and then its holes.
 */
const area = (...coordinates: Position[][][]): MultiPolygon => ({
  type: "MultiPolygon",
  coordinates,
});

const square = area([box(0, 0, 4)]);
const ring = area([box(0, 0, 4), box(1, 1, 2)]);
const pond = area([box(1, 1, 2)]);

describe("what shapes share, and what is left of one, in squares", () => {
  // The two numbers add up to the land in the first shape, counted once: unit squares at 0 and 3
  // share 1 + 0.5 with a box 3.5 wide and leave 0.5.
  it.each<[string, MultiPolygon, MultiPolygon, number, number]>([
    ["shapes that partly overlap", square, area([box(2, 2, 4)]), 4, 12],
    ["neighbours", square, area([box(4, 0, 4)]), 0, 16],
    ["equal shapes", square, area([box(0, 0, 4)]), 16, 0],
    ["a shape and its hole", ring, pond, 0, 12],
    ["a hole cut out", square, pond, 4, 12],
    ["an island in a hole", square, ring, 12, 4],
    ["parts apart", area([box(0, 0, 1)], [box(3, 0, 1)]), area([box(0, 0, 3.5)]), 1.5, 0.5],
    ["parts that cover each other", area([box(0, 0, 2)], [box(1, 0, 2)]), square, 6, 0],
  ])("%s", (_, first, second, shared, left) => {
    const unit = calculateAcreage(area([box(0, 0, 1)]));
    const measure = (shape: Parameters<typeof calculateAcreage>[0]) =>
      calculateAcreage(shape) / unit;
    // Neighbours have only an edge in common, so null comes back here and has to measure as 0.
    expect(measure(getIntersection(first, second))).toBeCloseTo(shared, 1);
    expect(measure(getDifference(first, second))).toBeCloseTo(left, 1);
  });
});

describe("land is measured once, in squares", () => {
  /** Two triangles that meet in the middle. */
  const throughItsCorner = [
    [0, 0],
    [4, 4],
    [4, 0],
    [2, 2],
    [0, 4],
    [0, 0],
  ].map(([x, y]) => [-93 + x / 100, 0.01 + y / 100]);

  // The two triangles cover 4 squares each but wind in opposite directions, so their signed areas
  // would cancel out instead of making 8.
  it.each<[string, MultiPolygon, number]>([
    ["parts over each other", area([box(0, 0, 2)], [box(1, 0, 2)]), 6],
    ["a hole past the edge", area([box(0, 0, 2), box(1, 0, 2)]), 2],
    ["a hole outside", area([box(0, 0, 2), box(5, 0, 2)]), 4],
    ["an outline through its own corner", area([throughItsCorner]), 8],
  ])("%s", (_, shape, squares) => {
    const unit = calculateAcreage(area([box(0, 0, 1)]));
    expect(calculateAcreage(coverOnce(shape)) / unit).toBeCloseTo(squares, 1);
  });

  it("leaves a sound shape as it was drawn", () => {
    expect(coverOnce(ring)).toBe(ring);
  });
});
