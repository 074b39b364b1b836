import type { TypePolicy } from "@apollo/client";

/** One quote for each commodity. */
export const CommodityPriceQuoteTypePolicy: TypePolicy = {
  keyFields: ["commodity", ["id"]],
};
