import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { CommodityFilter } from "./CommodityFilter";

interface CropSelectorProps {
  /** The commodity filtered by, or null for all crops. */
  activeCommodity?: number | null;
  onChange?: (change: { commodity_id: number | null }) => void;
  /** The selected crop year unless given. */
  year?: number;
}

/** Filters by one of the commodities that grow in a year. */
export const CropSelector = ({ year, ...filter }: CropSelectorProps) => {
  const { crops, isLoading } = useYearFieldCrops(year);
  const commodities = crops.map(({ commodity }) => commodity);
  return <CommodityFilter {...filter} commodities={commodities} loading={isLoading} />;
};
