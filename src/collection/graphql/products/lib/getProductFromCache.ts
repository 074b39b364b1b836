import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { defaultCache } from "../../cache";
import { possibleTypes } from "../../cache/possibleTypes";
import { DetailedProduct } from "../fragments/DetailedProduct";

/** The product, once the cache holds all of its details. Its kind is tried out, as ids don't tell it. */
export const getProductFromCache = (id?: number | null): DetailedProductFragment | undefined => {
  if (!id || id < 0) return undefined;
  for (const __typename of possibleTypes.BaseProduct) {
    const product = defaultCache.readFragment({
      id: defaultCache.identify({ __typename, id }),
      fragment: DetailedProduct,
    });
    if (product) return product;
  }
  return undefined;
};
