import type { TypePolicy } from "@apollo/client";
import { replacedList } from "./replacedList";

/** One quote for each commodity. */
export const CommodityPriceQuoteTypePolicy: TypePolicy = {
  fields: { contracts: replacedList },
  keyFields: ["commodity", ["id"]],
};
