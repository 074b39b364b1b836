import type { ApolloCache } from "@apollo/client";
import { constant, isUndefined, mapValues, omit, omitBy, uniqueId } from "lodash-es";
import type { UpdateFieldInput } from "@/collection/graphql/generated";

/** Sent in another form than they are read. */
const differentWhenRead = ["attachments", "id", "productionHistory"];

/**
 * Lays the sent values over the cached field until the returned function takes them off. What the
 * cache doesn't hold of the field stays unknown, and what wasn't sent stays visible.
 */
export const showAtOnce = (cache: ApolloCache, field: UpdateFieldInput) => {
  const layer = uniqueId("updateField");
  const values = omitBy(omit(field, differentWhenRead), isUndefined);
  cache.recordOptimisticTransaction((draft) => {
    draft.modify({
      id: draft.identify({ __typename: "Field", id: field.id }),
      fields: mapValues(values, (value) => constant(value)),
    });
  }, layer);
  return () => cache.removeOptimistic(layer);
};
