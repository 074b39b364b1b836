import { useCommodityQuotes } from "@/collection/graphql/prices";
import { CommodityCarousel } from "./CommodityCarousel";

interface CommodityStripProps {
  onCommodityChange: (change: { id: number }) => void;
  selectedCommodityId: number;
}

/** All quoted commodities. They are there before the contracts, which take longer. */
export const CommodityStrip = (props: CommodityStripProps) => {
  const { data } = useCommodityQuotes({ skipContracts: true });
  if (!data?.commodityQuotes.length) return null;
  return <CommodityCarousel {...props} commodityQuotes={data.commodityQuotes} />;
};
