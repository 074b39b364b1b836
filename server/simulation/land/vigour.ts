import type { Position } from "geojson";
import { getNoise } from "../noise.ts";

/** How well a spot of land does beside its neighbours, from 0 to 1. The same every year. */
export const getFertility = (place: Position): number =>
  0.65 * getNoise(place, 0.0028) + 0.25 * getNoise(place, 0.0009) + 0.1 * getNoise(place, 0.0002);

/** From bare soil, 0, to a closed stand, 1: the course of a summer crop. */
export const getGrowth = (date: string): number => {
  const [, month, day] = date.split("-").map(Number);
  const time = month + day / 31;
  if (time < 5.6 || time > 10.9) return 0.08;
  return time < 7.6 ? 0.08 + 0.46 * (time - 5.6) : Math.min(1, Math.max(0.08, (10.7 - time) / 1.9));
};
