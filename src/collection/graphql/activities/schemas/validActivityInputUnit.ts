/*
 * Judges the unit of an input by the product in the same row. The product's unit type picks a list
 * of units, and the value must equal the `data` of one of them. Both are read from the cache and
 * never fetched, so they must be loaded before.
 */
import type { TestConfig } from "yup";
import { defaultCache } from "@/collection/graphql/cache";
import type { GetAllUnitsQuery } from "@/collection/graphql/generated";
import { getProductFromCache } from "@/collection/graphql/products";
import { getAllUnits } from "@/collection/graphql/units";

const unitsFor = (unitType: string | undefined, units: GetAllUnitsQuery) => {
  switch (unitType) {
    case "COUNT":
    case "SEED_COUNT":
      return units.seedCountUnits;
    case "VOLUME":
      return units.volumeUnits;
    case "WEIGHT":
      return units.weightUnits;
    // A product that isn't found has no unit type and lands here; the empty list then makes the
    // unit invalid.
    default:
      return [];
  }
};

/** The unit must be one in which the row's product is measured. */
export const validActivityInputUnit: TestConfig<string | null | undefined> = {
  name: "validActivityInputUnit",
  skipAbsent: true,
  test(value) {
    const answer = defaultCache.readQuery({ query: getAllUnits });
    if (!answer) return this.createError({ message: "Source data not loaded" });

    const units = unitsFor(getProductFromCache(this.parent.product)?.unitType, answer);
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
    if (!units.length) return this.createError({ message: "${path} is invalid" });
    if (units.some(({ data }) => data === value)) return true;

    // `map` makes a new array, so sorting leaves the cached units alone. The order is that of
    // text: "100k seed" precedes "10k seed".
    const names = units.map(({ display }) => display).sort();
    return this.createError({
      message: `\${path} must be one of the following values: ${names.join(", ")}`,
    });
  },
};
