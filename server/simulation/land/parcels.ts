import bbox from "@turf/bbox";
import turfCircle from "@turf/circle";
import difference from "@turf/difference";
import { feature, featureCollection } from "@turf/helpers";
import type { Feature, Polygon } from "geojson";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { createRandom, type Random } from "../random.ts";
import { getCreeks } from "./creeks.ts";
import { locate, roundDegrees, type Section } from "./sections.ts";

/** A piece of farm land with its own outline. */
export interface Parcel {
  id: string;
  /** As in a deed: "NE" is a quarter of the section, "S.NE" that quarter's southern half. */
  part: string;
  geometry: Polygon;
  /** The circle that a pivot waters, where the land has one. */
  circle?: Circle;
}

/** A round field as the application stores it: `centroid` and `radius` in metres beside the polygon. */
type Circle = Feature<Polygon>;

const layouts = [
  ["NW", "NE", "SW", "SE"],
  ["NW", "NE", "SW", "SE"],
  ["N", "SW", "SE"],
  ["NW", "NE", "S"],
  ["W", "NE", "SE"],
  ["NW", "SW", "N.SE", "S.SE", "NE"],
  ["W.NW", "E.NW", "NE", "SW", "SE"],
  ["NW", "W.NE", "E.NE", "S"],
  ["N", "SW", "W.SE", "E.SE"],
  ["NW", "W.NE", "E.NE", "SW", "N.SE", "S.SE"],
  ["NE", "SE", "N.NW", "S.NW", "W.SW", "E.SW"],
  ["NE", "SE", "SW", "N.NW", "SW.NW", "SE.NW"],
];

/** What stands or lies in a field, so that the plough goes round it. */
const sights = ["farmstead", "waterway", "hollow", "nothing", "nothing"] as const;

/** Counts miles: half a road with its ditches, and half a fence row. */
const ROAD = 0.008;
const FENCE = 0.001;
/** Smaller corners are left to the pheasants. */
const LEAST_ACRES = 4;
const METRES_PER_MILE = 1609;

type Point = readonly [along: number, inward: number];

/** The sides of a part in miles from the section's south-west corner. */
const getSides = (part: string) => {
  const sides = { W: 0, S: 0, E: 1, N: 1 };
  for (const half of part.split(".").reverse().join("")) {
    if (half === "N") sides.S = (sides.S + sides.N) / 2;
    if (half === "S") sides.N = (sides.S + sides.N) / 2;
    if (half === "E") sides.W = (sides.W + sides.E) / 2;
    if (half === "W") sides.E = (sides.W + sides.E) / 2;
  }
  const keepOff = (side: number) => (side % 1 ? FENCE : ROAD);
  return {
    W: sides.W + keepOff(sides.W),
    S: sides.S + keepOff(sides.S),
    E: sides.E - keepOff(sides.E),
    N: sides.N - keepOff(sides.N),
  };
};

/** A part as seen from the middle of its road: its length, its depth and where a point in it lies. */
const lookFromRoad = (section: Section, part: string) => {
  const { W, S, E, N } = getSides(part);
  const [width, height] = [E - W, N - S];
  if (S === ROAD) {
    return { length: width, depth: height, put: ([x, y]: Point) => locate(section, W + x, S + y) };
  }
  if (N === 1 - ROAD) {
    return { length: width, depth: height, put: ([x, y]: Point) => locate(section, E - x, N - y) };
  }
  if (E === 1 - ROAD) {
    return { length: height, depth: width, put: ([x, y]: Point) => locate(section, E - y, S + x) };
  }
  return { length: height, depth: width, put: ([x, y]: Point) => locate(section, W + y, N - x) };
};

const times = <Item>(count: number, create: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => create(index));

/** House, sheds and grove beside the road. */
const goRoundFarmstead = (length: number, random: Random): Point[] => {
  const start = length * random.between(0, 0.6);
  const end = start + random.between(0.07, 0.1);
  const depth = random.between(0.08, 0.13);
  return [
    [start, 0],
    [start, depth],
    [end, depth],
    [end, 0],
  ];
};

/** A strip of grass that leads water off the land to the road ditch, narrow at its head. */
const goRoundWaterway = (length: number, depth: number, random: Random): Point[] => {
  const start = length * random.between(0.3, 0.7);
  const [reach, lean] = [depth * random.between(0.4, 0.85), length * random.between(-0.2, 0.2)];
  const [bend, turn] = [length * 0.04, random.between(0, 6)];
  const bank = (side: number) =>
    times(15, (step): Point => {
      const done = step / 14;
      const middle = start + lean * done + bend * (Math.sin(turn + 6 * done) - Math.sin(turn));
      return [middle + side * (0.007 - 0.005 * done), reach * done];
    });
  return [...bank(-1), ...bank(1).reverse()];
};

/** A pond or a marshy hollow that no machine crosses. */
const goRoundHollow = (length: number, depth: number, random: Random): Point[] => {
  const [x, y] = [length * random.between(0.3, 0.7), depth * random.between(0.3, 0.7)];
  const size = Math.min(length, depth) * random.between(0.07, 0.14);
  return times(14, (step) => {
    const angle = (step / 14) * 2 * Math.PI;
    const reach = size * random.between(0.75, 1.2);
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  });
};

const close = <Item>(ring: Item[]) => [...ring, ring[0]];

const drawPart = (section: Section, part: string, random: Random): Polygon => {
  const { length, depth, put } = lookFromRoad(section, part);
  const sight = random.pick(sights);
  const detour: Point[] = [];
  if (sight === "farmstead") detour.push(...goRoundFarmstead(length, random));
  if (sight === "waterway") detour.push(...goRoundWaterway(length, depth, random));
  const outline: Point[] = [[0, 0], ...detour, [length, 0], [length, depth], [0, depth]];
  const holes = sight === "hollow" ? [goRoundHollow(length, depth, random)] : [];
  return { type: "Polygon", coordinates: [outline, ...holes].map((ring) => close(ring.map(put))) };
};

/** A few quarter sections are watered by a pipe that turns round their middle. */
const drawCircle = (section: Section, part: string): Circle => {
  const { length, depth, put } = lookFromRoad(section, part);
  const centre = put([length / 2, depth / 2]);
  const radius = Math.round((METRES_PER_MILE * depth) / 2) - 10;
  const { geometry } = turfCircle(centre, radius, { steps: 32, units: "meters" });
  const properties = { centroid: { type: "Point", coordinates: centre }, radius };
  const [ring] = geometry.coordinates;
  const coordinates = [ring.map((position) => position.map(roundDegrees))];
  return { type: "Feature", geometry: { type: "Polygon", coordinates }, properties };
};

const mayReach = (land: Polygon) => {
  const [west, south, east, north] = bbox(land);
  return (creek: Polygon) =>
    creek.coordinates[0].some(([x, y]) => x > west && x < east && y > south && y < north);
};

/** The pieces of a part on either side of the water. */
const cutByCreeks = (land: Polygon, creeks: Polygon[]): Polygon[] => {
  const near = creeks.filter(mayReach(land));
  if (!near.length) return [land];
  const rest = difference(featureCollection([land, ...near].map((shape) => feature(shape))));
  if (!rest) return [];
  if (rest.geometry.type === "Polygon") return [rest.geometry];
  return rest.geometry.coordinates.map((coordinates) => ({ type: "Polygon", coordinates }));
};

const divide = (section: Section): Parcel[] => {
  const { column, row } = section;
  const random = createRandom(column * 7919 + row * 104729);
  const creeks = getCreeks(section);
  return random.pick(layouts).flatMap((part): Parcel[] => {
    const id = [column, row, part].join("-");
    if (part.length === 2 && !creeks.length && random.happens(0.04)) {
      const circle = drawCircle(section, part);
      return [{ id, part, geometry: circle.geometry, circle }];
    }
    return cutByCreeks(drawPart(section, part, random), creeks)
      .filter((piece) => calculateAcreage(piece) > LEAST_ACRES)
      .map((geometry, piece) => ({ id: piece ? `${id}-${piece + 1}` : id, part, geometry }));
  });
};

const known = new Map<string, Parcel[]>();

/** The outlines in a section, the same at every call. */
export const getParcels = (section: Section): Parcel[] => {
  const key = `${section.column} ${section.row}`;
  const parcels = known.get(key) ?? divide(section);
  known.set(key, parcels);
  return parcels;
};
