import type { StoreObject } from "@apollo/client";
import { constant, isUndefined, mapValues, omitBy, uniqueId } from "lodash-es";
import { marketingClient } from "./clients";

/**
 * Shows the values of a record while they are sent, and the old ones again if the server refuses. What
 * the cache doesn't hold of the record stays unknown, and what has no value stays visible.
 */
export const showAtOnce = async <Answer>(
  record: StoreObject,
  values: object,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const { cache } = marketingClient;
  const layer = uniqueId("showAtOnce");
  cache.recordOptimisticTransaction((draft) => {
    draft.modify({
      id: draft.identify(record),
      fields: mapValues(omitBy(values, isUndefined), (value) => constant(value)),
    });
  }, layer);
  try {
    return await send();
  } finally {
    cache.removeOptimistic(layer);
  }
};
