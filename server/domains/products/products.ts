/*
 * Puts the products domain together from its rights, record hooks, REST routes and resolvers. Each
 * type in productTypes gets the same removal hook and the same resolvers, so a type added there is
 * covered at once.
 */
import type { Domain, Resolver } from "../../domain.ts";
import { getProductPurchaseSummary } from "./getProductPurchaseSummary.ts";
import { getProducts, isOfFarm } from "./getProducts.ts";
import { ownProductRoutes, removeUses } from "./ownProducts.ts";
import { measureProduct, type ProductRecord, productTypes } from "./productRecords.ts";
import { purchaseResolvers, savePurchase } from "./purchases.ts";

const productResolvers: Record<string, Resolver> = {
  isUsed: (product: ProductRecord, _, { records }) => isOfFarm(product, records),
  // Overrides the stored unit, because a seed is measured by its commodity's seedUnitType and its
  // own unitType is only a fallback.
  unitType: (product: ProductRecord, _, { records }) => measureProduct(product, records).kind,
};

/** What the farm buys and puts on its fields. */
export const products: Domain = {
  rights: { read: "everybody", write: "inputs", delete: "inputs" },
  records: {
    ProductPurchase: { save: savePurchase },
    ...Object.fromEntries(productTypes.map((type) => [type, { removed: removeUses }])),
  },
  rest: ownProductRoutes,
  resolvers: {
    Query: { getProductPurchaseSummary, getProducts },
    ProductPurchase: purchaseResolvers,
    ...Object.fromEntries(productTypes.map((type) => [type, productResolvers])),
  },
};
