import type { ApolloCache, Reference, StoreObject } from "@apollo/client";

/** Adds a new record to a list of the root, if that list has been read. */
export const appendToCachedList = (cache: ApolloCache, listField: string, record: StoreObject) => {
  cache.modify({
    fields: {
      [listField]: (list: readonly Reference[] | null, { toReference }) => {
        const reference = toReference(record);
        return list && reference ? [...list, reference] : list;
      },
    },
  });
};
