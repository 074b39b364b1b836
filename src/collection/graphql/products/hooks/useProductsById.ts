import { useQuery } from "@apollo/client/react";
import { uniq } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { getProducts } from "../queries/getProducts";

const none: DetailedProductFragment[] = [];

/** The products of these ids, fetched at once. The same ids in another order are the same question. */
export const useProductsById = (ids: readonly number[]) => {
  const productIds = uniq(ids).sort();
  const skip = !productIds.length;
  const { data, error, loading, refetch } = useQuery(getProducts, {
    client: marketingClient,
    skip,
    variables: { productIds },
  });
  // Apollo keeps the former answer of a query that is skipped.
  return {
    hasFailed: !skip && !data && Boolean(error),
    loading,
    products: (skip ? undefined : data?.products) ?? none,
    refetch,
  };
};
