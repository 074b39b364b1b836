/*
 * Compares a crop year's purchase summaries with their purchases and gives the ids of products
 * that have none. Users without access to the products feature cause no query and get an empty
 * set.
 */
import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getMinimalPurchases } from "@/collection/graphql/products";
import { useFeatureAndPermissionAccess } from "@/hooks";

/** The products that were applied in a crop year although nobody has logged a purchase of them. */
export const useUnboughtProducts = (year: number) => {
  const { showContent: canLogPurchases } = useFeatureAndPermissionAccess({
    featureName: "products",
    permissionName: "inputs",
  });
  const { data, refetch } = useQuery(getMinimalPurchases, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
    skip: !canLogPurchases,
    variables: { year },
  });
  // Before data arrives this is an empty list, so no product is reported as unbought too early.
  const unbought = (data?.purchaseSummaries ?? []).filter(({ purchases }) => !purchases.length);
  return {
    canLogPurchases,
    // A failed refetch is dropped here, so callers need not wait for it or handle a rejection.
    readAgain: () => {
      refetch().catch(() => {});
    },
    unboughtIds: new Set(unbought.map(({ product }) => product.id)),
  };
};
