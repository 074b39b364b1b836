import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getProductFromCache } from "../lib/getProductFromCache";
import { getProduct } from "../queries/getProduct";

/** One product; null until it is known. Asks the server only for what the cache lacks. */
export const useProductById = (id?: number | null) => {
  const known = getProductFromCache(id);
  const { data, loading } = useQuery(getProduct, {
    client: marketingClient,
    skip: !id || known !== undefined,
    variables: { id: id ?? 0 },
  });
  // Apollo keeps the former answer of a query that is skipped.
  const answered = id ? data?.product : undefined;
  return { loading, product: known ?? answered ?? null };
};
