import type { ApolloCache } from "@apollo/client";

/** Every screen that lists crops asks for them again: at once, or when it is next opened. */
export const forgetCropLists = (cache: ApolloCache, fieldIds: readonly number[]): void => {
  cache.evict({ id: "ROOT_QUERY", fieldName: "getFieldCrops" });
  for (const id of fieldIds) {
    cache.evict({ id: cache.identify({ __typename: "Field", id }), fieldName: "crops" });
  }
};
