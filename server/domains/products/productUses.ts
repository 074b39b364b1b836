import type { Records, Stored } from "../../records.ts";

/** Remembers in which crop years the farm has bought, applied or mixed a product. */
type ProductUse = Stored<{ cropYear: number; product: number }>;

const usesOf = (records: Records, product: number) =>
  records.related<ProductUse>("ProductUse", "product", product);

/** Whether the farm has used a product in that crop year, or in any if none is given. */
export const isProductUsed = (records: Records, product: number, cropYear?: number | null) =>
  usesOf(records, product).some((use) => !cropYear || use.cropYear === cropYear);

export const noteProductUse = (records: Records, products: Iterable<number>, cropYear: number) => {
  for (const product of new Set(products)) {
    if (isProductUsed(records, product, cropYear)) continue;
    records.create("ProductUse", { cropYear, product });
  }
};
