import type { ApolloCache, StoreObject } from "@apollo/client";
import { constant, isUndefined, mapValues, omitBy, uniqueId } from "lodash-es";
import { defaultCache } from "./cache";

/** Shows what is written to the cache while it is sent, and the old values again if the server refuses. */
export const writeAtOnce = async <Answer>(
  write: (cache: ApolloCache) => void,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const layer = uniqueId("writeAtOnce");
  defaultCache.recordOptimisticTransaction(write, layer);
  try {
    return await send();
  } finally {
    defaultCache.removeOptimistic(layer);
  }
};

/**
 * Shows the values of a record while they are sent. What the cache doesn't hold of the record stays
 * unknown, and what has no value stays visible.
 */
export const showAtOnce = <Answer>(
  record: StoreObject,
  values: object,
  send: () => Promise<Answer>,
): Promise<Answer> =>
  writeAtOnce((cache) => {
    cache.modify({
      id: cache.identify(record),
      fields: mapValues(omitBy(values, isUndefined), (value) => constant(value)),
    });
  }, send);
