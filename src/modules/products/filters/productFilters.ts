/*
 * Defines the shape of the product filters, their starting values and the orders on offer. In this
 * shape null, an empty list or an empty text means that a filter isn't set.
 */
import type { ProductType } from "@/collection/graphql/generated";

export interface ProductFilters {
  search: string;
  sortCriteria: string;
  productTypes: ProductType[];
  product: { id: number; name: string } | null;
  /**
   * The vendor's name, as useVendorOptions offers names and no ids.
   */
  vendor: string | null;
  /** The ids of the crops that grow from a seed. */
  commodities: number[];
  startDate: string | null;
  endDate: string | null;
  restrictedUse: boolean;
}

/**
 * A function and not a constant, so each caller gets its own object and its own arrays.
 */
export const getDefaultFilters = (): ProductFilters => ({
  search: "",
  sortCriteria: "dateDesc",
  productTypes: [],
  product: null,
  vendor: null,
  commodities: [],
  startDate: null,
  endDate: null,
  restrictedUse: false,
});

/**
 * The values are what sortCriteria holds. The default "dateDesc" has to stay among them.
 */
export const sortOptions = [
  { label: "Date (new to old)", value: "dateDesc" },
  { label: "Date (old to new)", value: "dateAsc" },
  { label: "Total cost", value: "totalCost" },
  { label: "Per unit cost", value: "perUnitCost" },
  { label: "Alphabetical", value: "alphabetical" },
];
