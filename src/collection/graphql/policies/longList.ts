import type { FieldPolicy, Reference } from "@apollo/client";

/** What comes beside an answer whose long list is empty, as the cache has its records already. */
export type KeptList = { keptList: readonly Reference[] };

/** A list that takes the place of the former one. `longListsLink` may have kept its records ahead. */
export const longList: FieldPolicy = {
  merge: (_former, incoming, { extensions }) => extensions?.keptList ?? incoming,
};
