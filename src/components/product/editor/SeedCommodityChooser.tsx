import { useMemo } from "react";
import { useCommodities } from "@/collection/graphql/commodities";
import { CommodityChooser, CommodityChooserProvider } from "@/components/commodity";

interface SeedCommodityChooserProps {
  commodityId?: number;
  onChange: (commodity: { id: number; seedUnitType: string }) => void;
}

/** What no seed is sold for: land left fallow, and crops that nobody knows. */
const withoutSeed = new Set([-2, -1]);

/** Chooses what a seed grows into. */
export const SeedCommodityChooser = (props: SeedCommodityChooserProps) => {
  const { commodities, isLoading } = useCommodities();
  const provided = useMemo(
    () => ({
      commodities: commodities.filter(({ id }) => !withoutSeed.has(id)),
      loading: isLoading,
    }),
    [commodities, isLoading],
  );
  return (
    <CommodityChooserProvider value={provided}>
      <CommodityChooser {...props} />
    </CommodityChooserProvider>
  );
};
