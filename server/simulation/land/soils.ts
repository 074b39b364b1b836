import bbox from "@turf/bbox";
import type { Feature, Geometry, Polygon, Position } from "geojson";
// The map library's index needs a browser.
import { getIntersection } from "@/lib/map/geometry/overlay";
import { createRandom } from "../random.ts";
import { roundDegrees } from "./sections.ts";

/** From the hilltops of central Iowa down to its hollows. */
const soils = [
  ["Storden loam", "6 to 10 percent slopes, moderately eroded"],
  ["Clarion loam", "2 to 5 percent slopes"],
  ["Clarion loam", "2 to 5 percent slopes"],
  ["Nicollet clay loam", "1 to 3 percent slopes"],
  ["Webster clay loam", "0 to 2 percent slopes"],
  ["Webster clay loam", "0 to 2 percent slopes"],
  ["Canisteo silty clay loam", "0 to 2 percent slopes"],
  ["Harps loam", "0 to 2 percent slopes"],
  ["Okoboji silty clay loam", "0 to 1 percent slopes"],
] as const;

/** A patch of one soil, in degrees, and how far its edges wander. */
const WIDTH = 0.0046;
const HEIGHT = 0.0034;
const BEND = 0.0008;
const STEPS = 8;

/**
 * Moves the corners and edges of a plain grid, so that its patches look grown. The waves are long
 * enough for them never to fold over one another.
 */
const bend = ([x, y]: Position): Position => [
  roundDegrees(x + BEND * (Math.sin(y * 1100) + 0.25 * Math.sin(x * 900 + y * 2300))),
  roundDegrees(y + BEND * (0.7 * Math.sin(x * 950) + 0.25 * Math.sin(y * 800 - x * 1700))),
];

const range = (first: number, end: number) =>
  Array.from({ length: end - first }, (_, index) => first + index);

const drawPatch = (column: number, row: number): Polygon => {
  const corners = [
    [column, row],
    [column + 1, row],
    [column + 1, row + 1],
    [column, row + 1],
    [column, row],
  ];
  const ring = corners.slice(1).flatMap(([toX, toY], side) => {
    const [fromX, fromY] = corners[side];
    return Array.from({ length: STEPS }, (_, step) => {
      const share = step / STEPS;
      return bend([
        (fromX + (toX - fromX) * share) * WIDTH,
        (fromY + (toY - fromY) * share) * HEIGHT,
      ]);
    });
  });
  return { type: "Polygon", coordinates: [[...ring, ring[0]]] };
};

/** Some fifty square miles. Nobody has surveyed farther along one boundary. */
const MOST_PATCHES = 1000;

/** The soil survey of a field: each patch of soil with its name and slope. Too wide a field has none. */
export const getSoils = (geometry: Geometry): Feature[] => {
  const [west, south, east, north] = bbox(geometry);
  const columns = range(
    Math.floor((west - 2 * BEND) / WIDTH),
    Math.ceil((east + 2 * BEND) / WIDTH),
  );
  const rows = range(
    Math.floor((south - 2 * BEND) / HEIGHT),
    Math.ceil((north + 2 * BEND) / HEIGHT),
  );
  if (columns.length * rows.length > MOST_PATCHES) return [];
  return columns.flatMap((column) =>
    rows.flatMap((row) => {
      const patch = getIntersection(geometry, drawPatch(column, row));
      if (!patch) return [];
      const [soil, slope] = createRandom(column * 3571 + row * 7561).pick(soils);
      const properties = { id: `${column}.${row}`, name: `${soil}, ${slope}`, slope };
      return { type: "Feature" as const, geometry: patch.geometry, properties };
    }),
  );
};
