import { uniq } from "lodash-es";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { useReading } from "../../useReading";
import { getProducts } from "../queries/getProducts";

const none: DetailedProductFragment[] = [];

/** The products of these ids, fetched at once. The same ids in another order are the same question. */
export const useProductsById = (ids: readonly number[]) => {
  const productIds = uniq(ids).sort();
  const skip = !productIds.length;
  const { data, ...reading } = useReading(getProducts, {
    fetchPolicy: "cache-first",
    keepsFormer: false,
    skip,
    variables: { productIds },
  });
  // Apollo keeps the former answer of a query that is skipped.
  const products = (skip ? undefined : data?.products) ?? none;
  return { ...reading, loading: reading.isLoading, products };
};
