/*
 * Passes its props to CommoditySelect, with the commodities taken from a provider if there is one,
 * and otherwise from useCommodities.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { useProvidedCommodities } from "./CommodityChooserProvider";
import { type CommodityChooserProps, CommoditySelect } from "./CommoditySelect";

/**
 * A component of its own because hooks can't be called conditionally: below a provider,
 * useCommodities is not run.
 */
const AnyCommoditySelect = (props: CommodityChooserProps) => {
  const { commodities, isLoading } = useCommodities();
  return <CommoditySelect {...props} commodities={commodities} loading={isLoading} />;
};

/** Chooses a commodity: any, or one of those that a `CommodityChooserProvider` gives. */
export const CommodityChooser = (props: CommodityChooserProps) => {
  const provided = useProvidedCommodities();
  return provided ? (
    <CommoditySelect {...props} {...provided} />
  ) : (
    <AnyCommoditySelect {...props} />
  );
};
