import { CommodityChooser } from "@/components/commodity";

interface SeedCommodityChooserProps {
  commodityId?: number;
  onChange: (commodity: { id: number; seedUnitType: string }) => void;
}

/** What no seed is sold for: land left fallow, and crops that nobody knows. */
const withoutSeed = [-2, -1];

/** Chooses what a seed grows into. */
export const SeedCommodityChooser = (props: SeedCommodityChooserProps) => (
  <CommodityChooser {...props} without={withoutSeed} />
);
