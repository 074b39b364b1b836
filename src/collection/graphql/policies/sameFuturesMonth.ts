import type { FieldPolicy, StoreObject } from "@apollo/client";

/** Each screen asks for other parts of a contract's futures month: what is known of the same month stays. */
export const sameFuturesMonth: FieldPolicy<StoreObject | null> = {
  merge: (existing, incoming, { mergeObjects }) =>
    existing && incoming && existing.symbol === incoming.symbol
      ? mergeObjects(existing, incoming)
      : incoming,
};
