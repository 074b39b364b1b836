import type { TypePolicy } from "@apollo/client";
import { keptByPlace } from "./keptByPlace";
import { replacedList } from "./replacedList";

/** One quote for each commodity. */
export const CommodityPriceQuoteTypePolicy: TypePolicy = {
  fields: { contracts: replacedList, priceSnapshot: keptByPlace },
  keyFields: ["commodity", ["id"]],
};
