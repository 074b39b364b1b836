import type { StoreObject } from "@apollo/client";
import { uniqueId } from "lodash-es";
import { marketingClient } from "./clients";

/** Takes a record out of every list while it is being deleted. A refusal brings it back. */
export const hideAtOnce = async <Answer>(
  record: StoreObject,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const { cache } = marketingClient;
  const layer = uniqueId("hideAtOnce");
  cache.recordOptimisticTransaction((draft) => {
    draft.modify({ id: draft.identify(record), fields: (_, { DELETE }) => DELETE });
  }, layer);
  try {
    return await send();
  } finally {
    cache.removeOptimistic(layer);
  }
};
