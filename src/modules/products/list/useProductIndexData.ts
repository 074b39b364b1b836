import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import type { GetProductPurchaseSummariesQuery } from "@/collection/graphql/generated";
import { getProductPurchaseSummaries } from "@/collection/graphql/products";
import { useCurrentCropYear } from "@/hooks/cropYear";
import type { ProductFilters } from "../filters/productFilters";
import { arrangeSummaries } from "./arrangeSummaries";

/** What was bought, applied and left of a product in the crop year. */
export type PurchaseSummary = NonNullable<
  GetProductPurchaseSummariesQuery["purchaseSummaries"]
>[number];

const toVariables = (filters: ProductFilters) => ({
  commodities: filters.commodities.length ? filters.commodities : null,
  products: filters.product && [filters.product.id],
  productTypes: filters.productTypes.length ? filters.productTypes : null,
  purchaseEndDate: filters.endDate,
  purchaseStartDate: filters.startDate,
  // Without it both kinds are listed; "false" would hide the restricted ones.
  ...(filters.restrictedUse && { restrictedUse: true }),
});

/** The inputs of the crop year that pass the filters. */
export const useProductIndexData = (filters: ProductFilters) => {
  const [cropYear] = useCurrentCropYear();
  const { data, loading, refetch } = useQuery(getProductPurchaseSummaries, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    variables: { ...toVariables(filters), year: cropYear },
  });
  const summaries = data?.purchaseSummaries;
  return {
    cropYear,
    hasDataLoaded: Boolean(summaries),
    hasFailed: !loading && !summaries,
    purchaseSummaries: arrangeSummaries(summaries ?? [], filters),
    refreshQuery: () => {
      refetch().catch(() => {});
    },
    /** Counts what stands there without any filter. */
    totalPurchases: data?.totalPurchaseCount?.length ?? 0,
  };
};
