import type { Position } from "geojson";
import type { Area } from "./overlay";

/** Nobody sees finer outlines on a map. */
const MOST_CORNERS = 1000;

/**
 * About the same area with fewer corners, if it has too many. A clipper takes minutes for a line that
 * was scribbled or recorded with every shake of the hand. What people see or edit takes
 * `dropFineCorners`, which keeps the shape.
 */
export const thinOut = (area: Area): Area => {
  const polygons = area.type === "Polygon" ? [area.coordinates] : area.coordinates;
  const step = Math.ceil(polygons.flat(2).length / MOST_CORNERS);
  if (step <= 1) return area;
  const thinRing = (ring: Position[]) => {
    const corners = ring.slice(0, -1).filter((_, index) => index % step === 0);
    return corners.length < 3 ? [] : [...corners, corners[0]];
  };
  const coordinates = polygons
    .map((rings) => rings.map(thinRing))
    // What is left of a small outline is nothing, also where its hole is larger.
    .filter(([outline]) => outline.length)
    .map((rings) => rings.filter((ring) => ring.length));
  return { type: "MultiPolygon", coordinates };
};
