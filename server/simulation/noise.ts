import type { Position } from "geojson";

/** A number from 0 up to 1 for each corner of a grid. */
const chance = (x: number, y: number) => {
  let mixed = Math.imul(x ^ Math.imul(y, 0x27d4eb2d), 0x165667b1);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b);
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 4294967296;
};

const ease = (share: number) => share * share * (3 - 2 * share);
const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Hills and hollows from 0 to 1, each as wide as the grain, and always in the same places. */
export const getNoise = ([across, along]: Position, grain: number) => {
  const [x, y] = [across / grain, along / grain];
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [right, up] = [ease(x - column), ease(y - row)];
  return between(
    between(chance(column, row), chance(column + 1, row), right),
    between(chance(column, row + 1), chance(column + 1, row + 1), right),
    up,
  );
};
