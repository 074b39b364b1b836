import { useCommodities } from "@/collection/graphql/commodities";
import { useProvidedCommodities } from "./CommodityChooserProvider";
import { type CommodityChooserProps, CommoditySelect } from "./CommoditySelect";

const AnyCommoditySelect = (props: CommodityChooserProps) => {
  const { commodities, loading } = useCommodities();
  return <CommoditySelect {...props} commodities={commodities} loading={loading} />;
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
