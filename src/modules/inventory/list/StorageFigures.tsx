/*
 * Adds up bins by commodity and shows the sums above the available room and the total capacity.
 * The chosen commodity is owned by the parent, which hears of a new choice through onFilter.
 */
import { groupBy, sortBy, sumBy } from "lodash-es";
import { BigStats } from "@/components/bin";
import { Stack } from "@/components/ro-ru/page";
import { CommodityFilter } from "@/components/ui/CropSelector";
import { formatWhole } from "@/lib/format";
import { FigureTable } from "../FigureTable";
import { type FilledBin, getAvailableStorage } from "./describeStorage";

interface StorageFiguresProps {
  bins: readonly FilledBin[];
  /** The commodity filtered by, or null for all. */
  commodityId: number | null;
  onFilter: (commodityId: number | null) => void;
}

/** What the bins hold together, and how much room is left. */
export const StorageFigures = ({ bins, commodityId, onFilter }: StorageFiguresProps) => {
  // Empty bins add nothing here, while a commodity held in several bins appears once for each.
  const commodities = bins.flatMap(({ commodity }) => commodity ?? []);
  // Bins with 300 and 200 bushels of the same commodity become one entry of 500. Bins without a
  // commodity share a group too, which isShown drops.
  const held = Object.values(groupBy(bins, ({ commodity }) => commodity?.id)).flatMap((same) => {
    const [{ commodity } = {}] = same;
    const isShown = commodity && (!commodityId || commodity.id === commodityId);
    return isShown ? { ...commodity, balance: sumBy(same, "balance") } : [];
  });
  const stats = sortBy(held, "id").map(({ balance, name }) => ({
    value: formatWhole(balance),
    unit: "bu",
    description: name,
  }));
  // With a filter, the room counts the bins of that commodity and the empty ones, but the total
  // capacity still counts all bins.
  const figures = {
    "Storage available": `${formatWhole(getAvailableStorage(bins, commodityId))} bu`,
    "Total capacity": `${formatWhole(sumBy(bins, "capacity"))} bu`,
  };
  return (
    <Stack space="1.5rem">
      <CommodityFilter
        activeCommodity={commodityId}
        commodities={commodities}
        nameOfAll="All crops"
        onChange={({ commodity_id }) => onFilter(commodity_id)}
      />
      <BigStats stats={stats} />
      <div>
        <h3>Info</h3>
        <FigureTable figures={figures} />
      </div>
    </Stack>
  );
};
