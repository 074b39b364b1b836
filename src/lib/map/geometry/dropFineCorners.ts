import type { Position } from "geojson";
import { range } from "lodash-es";
import { doesNotIntersect } from "./crossing";
import { toRadians } from "./mercator";
import { type Area, coverOnce } from "./overlay";

/** With more of them an outline can't be edited: each is a mark to drag. */
const MOST_CORNERS = 1000;

const METRES_PER_DEGREE = 111_320;

/** Metres by which the outline may stray: from what no survey tells apart to a dot on the screen. */
const tolerances = range(7).map((step) => 0.05 * 2 ** step);

/** Places in metres. The earth is flat enough for one field. */
const flatten = (ring: Position[]): Position[] => {
  const shrink = Math.cos(toRadians(ring[0][1]));
  return ring.map(([x, y]) => [
    (x - ring[0][0]) * shrink * METRES_PER_DEGREE,
    (y - ring[0][1]) * METRES_PER_DEGREE,
  ]);
};

const getDistance = ([x, y]: Position, [fromX, fromY]: Position, [toX, toY]: Position) => {
  const [width, height] = [toX - fromX, toY - fromY];
  const square = width ** 2 + height ** 2;
  const along = square && ((x - fromX) * width + (y - fromY) * height) / square;
  const share = Math.min(Math.max(along, 0), 1);
  return Math.hypot(fromX + share * width - x, fromY + share * height - y);
};

/** Leaves the corners without which the outline would stray further, after Douglas and Peucker. */
const easeRing = (ring: Position[], tolerance: number): Position[] => {
  const places = flatten(ring);
  const last = ring.length - 1;
  const kept = new Set([0, last]);
  const stretches = [[0, last]];
  for (let stretch = stretches.pop(); stretch; stretch = stretches.pop()) {
    const [from, to] = stretch;
    let [farthest, distance] = [from, tolerance];
    for (let index = from + 1; index < to; index++) {
      const away = getDistance(places[index], places[from], places[to]);
      if (away > distance) [farthest, distance] = [index, away];
    }
    if (farthest === from) continue;
    kept.add(farthest);
    stretches.push([from, farthest], [farthest, to]);
  }
  // A crumb stays as it is.
  return kept.size < 4 ? ring : ring.filter((_, index) => kept.has(index));
};

const ease = (area: Area, tolerance: number): Area => {
  const easeRings = (rings: Position[][]) => rings.map((ring) => easeRing(ring, tolerance));
  return area.type === "Polygon"
    ? { type: "Polygon", coordinates: easeRings(area.coordinates) }
    : { type: "MultiPolygon", coordinates: area.coordinates.map(easeRings) };
};

const countCorners = ({ coordinates, type }: Area) =>
  (type === "Polygon" ? coordinates : coordinates.flat()).flat().length;

const isSound = (geometry: Area) =>
  doesNotIntersect({ type: "Feature", geometry, properties: null });

/**
 * The same land to the eye, with corners that a person can edit, where a machine has recorded
 * thousands. Any other shape is given back as it is.
 */
export const dropFineCorners = (area: Area): Area => {
  if (countCorners(area) <= MOST_CORNERS) return area;
  let eased = area;
  for (const tolerance of tolerances) {
    eased = ease(area, tolerance);
    if (countCorners(eased) <= MOST_CORNERS) break;
  }
  if (isSound(eased)) return eased;
  // Two banks of a narrow place may have come to cross.
  const mended = coverOnce(eased);
  return isSound(mended) ? mended : area;
};
