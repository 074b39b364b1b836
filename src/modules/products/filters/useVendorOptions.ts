import { useQuery } from "@apollo/client/react";
import { sortBy, uniq } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import { getMinimalPurchases } from "@/collection/graphql/products";
import { useCurrentCropYear } from "@/hooks/cropYear";

/** Who has sold something to the farm in the crop year. */
export const useVendorOptions = () => {
  const [year] = useCurrentCropYear();
  const { data } = useQuery(getMinimalPurchases, {
    client: marketingClient,
    // The latest purchase may have a new vendor.
    fetchPolicy: "cache-and-network",
    variables: { year },
  });
  const names = (data?.purchaseSummaries ?? [])
    .flatMap(({ purchases }) => purchases)
    .map(({ vendor }) => vendor?.name ?? "")
    .filter((name) => name.trim());
  return sortBy(uniq(names), (name) => name.toLowerCase()).map((name) => ({
    label: name,
    value: name,
  }));
};
