import type { CommodityOption } from "./getCommodityOptions";

/** What narrows the pictures. Empty lists narrow nothing. */
export interface ImageryFilters {
  commodities: CommodityOption[];
  /** Ids of field groups, and `NO_GROUP`. */
  groups: number[];
  irrigation: string[];
}

export const noFilters: ImageryFilters = { commodities: [], groups: [], irrigation: [] };

/** Stands for the fields that belong to no group. */
export const NO_GROUP = -1;

/** How those fields are headed. */
export const UNGROUPED = "Ungrouped";
