/*
 * Finds products for lists and pickers, either by id or by filters and a search text. A search
 * goes through the records of all product types, filters them, sorts them and only then cuts out a
 * page, so that pages follow one order.
 */
import type { QueryGetProductsArgs } from "@/collection/graphql/generated";
import type { Records } from "../../records.ts";
import type { Visit } from "../../visit.ts";
import { findProduct, measureProduct, type ProductRecord, productTypes } from "./productRecords.ts";
import { isProductUsed } from "./productUses.ts";

const byName = new Intl.Collator("en", { numeric: true, sensitivity: "base" });

/** A product of the farm's own counts as used from the start. */
export const isOfFarm = (product: ProductRecord, records: Records) =>
  !product.public || isProductUsed(records, product.id);

/** Every word must stand somewhere in what people read of a product: its names, its makers and its kind. */
const createSearch = (records: Records, search?: string | null) => {
  // An empty search leaves one empty word, which every text contains, so it finds everything.
  const words = (search ?? "").toLowerCase().split(/\s+/);
  return ({ brand, commodity, manufacturer, name, type }: ProductRecord) => {
    const crop = records.get("Commodity", commodity)?.name;
    const text = [name, brand, manufacturer, crop, type].join(" ").toLowerCase();
    return words.every((word) => text.includes(word));
  };
};

/**
 * Pages count from 1, and lower numbers are read as 1. Page 3 of size 20 starts at (3 - 1) * 20 =
 * 40. Without a size, everything is returned.
 */
const getPage = <Item>(items: Item[], page?: number | null, size?: number | null) => {
  if (!size) return items;
  const start = (Math.max(page ?? 1, 1) - 1) * size;
  return items.slice(start, start + size);
};

export const getProducts = (_: unknown, args: QueryGetProductsArgs, { records }: Visit) => {
  // Products asked for by id come in the order of the ids, past all filters and paging; unknown
  // ids are left out.
  if (args.products) return args.products.flatMap((id) => findProduct(records, id) ?? []);

  const { cropYear, popular, sortCropYear, types, unitType, used } = args;
  const isFound = createSearch(records, args.search);
  const found = productTypes
    .flatMap((type) => records.list<ProductRecord>(type))
    .filter(
      (product) =>
        (!types?.length || types.includes(product.type)) &&
        (!unitType || measureProduct(product, records).kind === unitType) &&
        (!popular || product.isPopular) &&
        (typeof used !== "boolean" || isOfFarm(product, records) === used) &&
        (!cropYear || isProductUsed(records, product.id, cropYear)) &&
        isFound(product),
    );
  const rank = ({ id }: ProductRecord) =>
    sortCropYear && isProductUsed(records, id, sortCropYear) ? 0 : 1;
  // Products used in sortCropYear come first, then names decide. The rank is worked out once per
  // product, not again in each comparison.
  const sorted = found
    .map((product) => ({ product, rank: rank(product) }))
    .sort((a, b) => a.rank - b.rank || byName.compare(a.product.name, b.product.name))
    .map(({ product }) => product);
  return getPage(sorted, args.page, args.itemsPerPage);
};
