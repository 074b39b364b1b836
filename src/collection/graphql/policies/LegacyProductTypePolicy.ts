/*
 * Finds a product's commodity through its `commodityId`, and reads its unit type as a listed one
 * or null.
 */
import type { TypePolicy } from "@apollo/client";
import { readCommodity } from "./readCommodity";

const unitTypes = new Map([
  ["COUNT", "SEED_COUNT"],
  ["SEED_COUNT", "SEED_COUNT"],
  ["VOLUME", "VOLUME"],
  ["WEIGHT", "WEIGHT"],
]);

export const LegacyProductTypePolicy: TypePolicy = {
  fields: {
    commodity: (_, options) => {
      const id = options.readField<number>("commodityId");
      const reference = id ? options.toReference({ __typename: "Commodity", id }) : null;
      // While the cache can't supply the commodity, no reference is given that would lead nowhere.
      return readCommodity(options, reference) && reference;
    },
    unitType: (unitType?: string | null) => unitTypes.get(unitType?.toUpperCase() ?? "") ?? null,
  },
};
