import type { Position } from "geojson";
import { createRandom } from "../random.ts";

/** Year after year, from the beginning again. */
const rotations = [
  ["Corn", "Soybeans"],
  ["Corn", "Soybeans"],
  ["Corn", "Soybeans"],
  ["Corn", "Corn", "Soybeans"],
  ["Corn", "Soybeans", "Corn", "Soybeans", "Fallow"],
  ["Oats", "Alfalfa", "Alfalfa", "Alfalfa", "Corn", "Soybeans"],
];

/** The width of some 40 acres, in degrees. */
const PLOT = 0.0036;

/** What grows around a place in a year, by the name of its commodity. */
export const getCropIn = ([longitude, latitude]: Position, year: number): string => {
  const [column, row] = [Math.round(longitude / PLOT), Math.round(latitude / PLOT)];
  const random = createRandom(column * 6151 + row * 12289);
  const rotation = random.pick(rotations);
  return rotation[(year + random.whole(0, 5)) % rotation.length];
};
