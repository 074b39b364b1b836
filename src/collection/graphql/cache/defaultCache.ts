import { InMemoryCache, type InMemoryCacheConfig } from "@apollo/client";
import * as typePolicies from "../policies";
import { createFragmentRegistry } from "./createFragmentRegistry";
import { possibleTypes } from "./possibleTypes";
import "./registerCacheSizes";

export const cacheConfig: InMemoryCacheConfig = {
  fragments: createFragmentRegistry(),
  possibleTypes,
  typePolicies,
};

/** What the main, the REST and the advisor client have read: a record is held once for all three. */
export const defaultCache = new InMemoryCache(cacheConfig);
