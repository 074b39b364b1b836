import { createContext, useContext } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";

export interface CommodityList {
  commodities: CommodityFragment[];
  loading?: boolean;
}

const CommodityListContext = createContext<CommodityList | null | undefined>(null);

/** Gives the choosers inside it another list than all commodities. */
export const CommodityChooserProvider = CommodityListContext.Provider;

export const useProvidedCommodities = () => useContext(CommodityListContext);
