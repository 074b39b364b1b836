import type { Feature } from "geojson";
import {
  type Area,
  type CropShape,
  getDifference,
  getLargestIntersection,
  type LargestIntersection,
} from "@/lib/map";

/** Land on which two crops grow, and what each of them has for itself, if anything. */
export interface SharedLand extends LargestIntersection<CropShape> {
  rests: [first: Feature<Area> | null, second: Feature<Area> | null];
}

export const findSharedLand = (crops: readonly CropShape[]): SharedLand | undefined => {
  const largest = getLargestIntersection(crops);
  if (!largest) return undefined;
  const [first, second] = largest.crops.map(({ geometry }) => geometry);
  return { ...largest, rests: [getDifference(first, second), getDifference(second, first)] };
};
