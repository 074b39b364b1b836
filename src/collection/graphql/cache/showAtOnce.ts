import type { ApolloCache, StoreObject } from "@apollo/client";
import { constant, isUndefined, mapValues, omitBy, uniqueId } from "lodash-es";

/**
 * Lays values over a cached record until the returned function takes them off. What the cache doesn't
 * hold of the record stays unknown, and what has no value stays visible.
 */
export const showAtOnce = (cache: ApolloCache, record: StoreObject, values: object) => {
  const layer = uniqueId("showAtOnce");
  cache.recordOptimisticTransaction((draft) => {
    draft.modify({
      id: draft.identify(record),
      fields: mapValues(omitBy(values, isUndefined), (value) => constant(value)),
    });
  }, layer);
  return () => cache.removeOptimistic(layer);
};
