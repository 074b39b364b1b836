/** Chance that repeats itself: the same seed gives the same farm (mulberry32). */
export const createRandom = (seed: number) => {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    /** Gives a number from 0 up to, but never, 1. */
    next,
    between: (lowest: number, highest: number) => lowest + next() * (highest - lowest),
    /** Gives a whole number, both ends included. */
    whole: (lowest: number, highest: number) =>
      lowest + Math.floor(next() * (highest - lowest + 1)),
    pick: <Item>(items: readonly Item[]): Item => {
      const item = items[Math.floor(next() * items.length)];
      if (item === undefined) throw new Error("Nothing to pick from");
      return item;
    },
    happens: (probability: number) => next() < probability,
  };
};

export type Random = ReturnType<typeof createRandom>;
