import type { ApolloCache, Reference, StoreObject } from "@apollo/client";
import { unionBy } from "lodash-es";

/** Adds a new record to a list of the root, if that list has been read and doesn't hold it yet. */
export const appendToCachedList = (cache: ApolloCache, listField: string, record: StoreObject) => {
  cache.modify({
    fields: {
      [listField]: (list: readonly Reference[] | null, { toReference }) => {
        const reference = toReference(record);
        return list && reference ? unionBy(list, [reference], "__ref") : list;
      },
    },
  });
};
