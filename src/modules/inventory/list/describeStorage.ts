import { groupBy, sumBy } from "lodash-es";
import { BinsCollection } from "@/collection/bins";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { naturalSort } from "@/lib/format";
import type { Bin } from "@/model/bin";

export type GetCommodity = (id?: number | null) => CommodityFragment | undefined;

/** A bin and what it holds now. */
export interface FilledBin {
  bin: Bin;
  /** Counts bushels. */
  balance: number;
  capacity: number;
  commodity?: CommodityFragment;
}

/** Bins that the farm keeps together. Those without a group have no name. */
export interface BinGroup {
  name: string;
  bins: FilledBin[];
}

export const listFilledBins = (getCommodityById: GetCommodity): FilledBin[] => {
  const getBushelSize = (id: number) => getCommodityById(id)?.bushelSize;
  return BinsCollection.models.map((bin) => {
    const node = bin.get("inventory_node_id") ?? 0;
    const loads = InventoryTransactionsCollection;
    return {
      bin,
      balance: loads.getNodeBalance(node, "bu", false, getBushelSize),
      capacity: Number(bin.get("capacity") ?? 0),
      commodity: getCommodityById(loads.getNodeCommodityId(node, getBushelSize)),
    };
  });
};

export const groupBins = (bins: readonly FilledBin[]): BinGroup[] => {
  const byName = groupBy(bins, ({ bin }) => bin.get("group") ?? "");
  const names = Object.keys(byName).filter(Boolean).sort(naturalSort);
  return [...names, ...(byName[""] ? [""] : [])].map((name) => ({
    name,
    bins: byName[name] ?? [],
  }));
};

/** The room that is left in bushels: for any grain, or for one commodity, which goes to its own bins and to empty ones. */
export const getAvailableStorage = (bins: readonly FilledBin[], commodityId: number | null) => {
  const usable = commodityId
    ? bins.filter(({ commodity }) => !commodity || commodity.id === commodityId)
    : bins;
  return Math.max(0, sumBy(usable, "capacity") - sumBy(usable, "balance"));
};
