import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { defaultCache } from "../../cache";
import { DetailedProduct } from "../fragments/DetailedProduct";

/** Keeps a found product for all who show it, as a search leaves nothing in the cache. */
export const rememberProduct = (product: DetailedProductFragment): void => {
  defaultCache.writeFragment({
    data: product,
    fragment: DetailedProduct,
    id: defaultCache.identify(product),
  });
};
