import { useQuery } from "@apollo/client/react";
import { uniq } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { getProducts } from "../queries/getProducts";

const none: DetailedProductFragment[] = [];

/** The products of these ids, fetched at once. The same ids in another order are the same question. */
export const useProductsById = (ids: readonly number[]) => {
  const productIds = uniq(ids).sort();
  const { data, loading } = useQuery(getProducts, {
    client: marketingClient,
    skip: !productIds.length,
    variables: { productIds },
  });
  return { loading, products: data?.products ?? none };
};
