import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getProductPurchaseDetail } from "@/collection/graphql/products";
import { useCurrentCropYear } from "@/hooks/cropYear";

/** What was bought, applied and left of one product in the crop year. */
export const useProductDetailData = (productId: number) => {
  const [cropYear] = useCurrentCropYear();
  const isKnown = Number.isInteger(productId);
  const { data, loading, refetch } = useQuery(getProductPurchaseDetail, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // An address may say anything.
    skip: !isKnown,
    variables: { products: [productId], year: cropYear },
  });
  const summaries = isKnown ? data?.purchaseSummaries : [];
  return {
    cropYear,
    hasFailed: !loading && !summaries,
    loading: loading && !summaries?.length,
    refreshQuery: () => {
      if (isKnown) refetch().catch(() => {});
    },
    /** Missing when the product was neither bought nor applied. */
    summary: summaries?.[0],
  };
};
