import { range } from "lodash-es";

const MOST = 6;
const CENT = 0.01;

/** In cents: the distances between two ticks that read well. */
const steps = [1, 2, 5, 10, 20, 25, 50, 100, 200, 250, 500, 1000, 2000, 5000];

/** Round prices between the lowest and the highest, of which no two read the same. */
export const getPriceTicks = (prices: readonly number[]): number[] => {
  const lowest = Math.ceil(Math.min(...prices) / CENT);
  const highest = Math.floor(Math.max(...prices) / CENT);
  const step = steps.find((each) => (highest - lowest) / each < MOST) ?? highest - lowest;
  const first = Math.ceil(lowest / step) * step;
  return range(first, highest + 1, step).map((cents) => cents * CENT);
};
