import type { Position } from "geojson";

/** A number from 0 up to 1 for each corner of a grid. */
const chance = (x: number, y: number) => {
  const mixed = Math.imul(x ^ Math.imul(y, 0x27d4eb2d), 0x165667b1);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 4294967296;
};

const ease = (share: number) => share * share * (3 - 2 * share);

/** Hills and hollows between 0 and 1, each as wide as the grain in degrees. */
const getNoise = ([longitude, latitude]: Position, grain: number) => {
  const [x, y] = [longitude / grain, latitude / grain];
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [right, up] = [ease(x - column), ease(y - row)];
  const between = (from: number, to: number, share: number) => from + (to - from) * share;
  return between(
    between(chance(column, row), chance(column + 1, row), right),
    between(chance(column, row + 1), chance(column + 1, row + 1), right),
    up,
  );
};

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
