import type { ApolloCache, StoreObject } from "@apollo/client";

/** The record leaves every cached list. */
export const evictRecord = (cache: ApolloCache, record: StoreObject) => {
  cache.evict({ id: cache.identify(record) });
  cache.gc();
};
