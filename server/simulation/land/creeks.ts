import type { Polygon, Position } from "geojson";
import { locate, type Section } from "./sections.ts";

/** Counts degrees of longitude: from one creek to the next, and from the middle of one to its bank. */
const SPACING = 0.11;
const HALF_WIDTH = 0.00025;
const STEPS = 32;

/** The creeks run southward and a little to the east, in bends within bends. */
const getCourse = (creek: number, latitude: number) =>
  creek * SPACING -
  0.35 * latitude +
  0.005 * Math.sin(latitude * 300 + creek * 2.1) +
  0.0013 * Math.sin(latitude * 930 + creek * 5.3) +
  0.0004 * Math.sin(latitude * 3100 + creek);

/** The water that crosses a section, bank to bank. */
export const getCreeks = (section: Section): Polygon[] => {
  const [west, south] = locate(section, 0, 0);
  const [east, north] = locate(section, 1, 1);
  const first = Math.floor((west - getCourse(0, north)) / SPACING);
  return [first, first + 1, first + 2].flatMap((creek) => {
    const middle = Array.from({ length: STEPS + 1 }, (_, step): Position => {
      const latitude = south + ((north - south) * step) / STEPS;
      return [getCourse(creek, latitude), latitude];
    });
    if (!middle.some(([longitude]) => longitude > west && longitude < east)) return [];
    const bank = (side: number) => middle.map(([x, y]): Position => [x + side * HALF_WIDTH, y]);
    const ring = [...bank(-1), ...bank(1).reverse()];
    return { type: "Polygon", coordinates: [[...ring, ring[0]]] };
  });
};
