/*
 * Answers with the texts of enumerations and with two separate lists of units. GraphQL queries
 * take the texts from the schema and the units from the rows below, while the open REST route
 * builds its lists and its lookup from legacyUnits alone. A change to one list of units therefore
 * doesn't reach the other.
 */
import type { Domain } from "../domain.ts";
import { readEnumerations } from "../graphql/schema.ts";
import { notFound } from "../refusal.ts";
import { legacyUnits } from "./legacyUnits.ts";

/**
 * Each row holds type, data, abbreviation and display, in the order in which clients get them. The
 * abbreviations of the WEIGHT rows are also units that a load may be saved in, so changing one
 * changes what storage accepts. A display isn't unique: "ounce" stands for both FLUID_OUNCE and
 * OUNCE, and only data tells them apart.
 */
const rows = [
  ["SEED_COUNT", "SEED", "seed", "seed"],
  ["SEED_COUNT", "SEED_1K", "1k seed", "1k seed"],
  ["SEED_COUNT", "SEED_10K", "10k seed", "10k seed"],
  ["SEED_COUNT", "SEED_80K", "80k seed", "80k seed"],
  ["SEED_COUNT", "SEED_100K", "100k seed", "100k seed"],
  ["SEED_COUNT", "SEED_140K", "140k seed", "140k seed"],
  ["SEED_COUNT", "SEED_200K", "200k seed", "200k seed"],
  ["SEED_COUNT", "SEED_220K", "220k seed", "220k seed"],
  ["SEED_COUNT", "SEED_230K", "230k seed", "230k seed"],
  ["SEED_COUNT", "SEED_600K", "600k seed", "600k seed"],
  ["SEED_COUNT", "SEED_750K", "750k seed", "750k seed"],
  ["SEED_COUNT", "SEED_1M", "1M seed", "1M seed"],
  ["VOLUME", "FLUID_OUNCE", "fl oz", "ounce"],
  ["VOLUME", "PINT", "pt", "pint"],
  ["VOLUME", "QUART", "qt", "quart"],
  ["VOLUME", "GALLON", "gal", "gallon"],
  ["VOLUME", "MILLILITER", "mL", "milliliter"],
  ["VOLUME", "LITER", "L", "liter"],
  ["VOLUME", "CUBIC_FOOT", "ft^3", "cubic foot"],
  ["VOLUME", "CUBIC_YARD", "yd^3", "cubic yard"],
  ["VOLUME", "ACRE_INCH", "ac-in", "acre inch"],
  ["VOLUME", "ACRE_FOOT", "ac-ft", "acre foot"],
  ["WEIGHT", "OUNCE", "oz", "ounce"],
  ["WEIGHT", "POUND", "lb", "pound"],
  ["WEIGHT", "HUNDREDWEIGHT", "cwt", "hundredweight"],
  ["WEIGHT", "TON", "ton", "ton"],
  ["WEIGHT", "GRAM", "g", "gram"],
  ["WEIGHT", "KILOGRAM", "kg", "kilogram"],
  ["WEIGHT", "METRIC_TON", "t", "tonne"],
] as const;

/**
 * Keeps the order of the rows, on which the answers of getUnits depend.
 */
export const unitsOfMeasure = rows.map(([type, data, abbr, display]) => ({
  type,
  data,
  abbr,
  display,
}));

/** Texts and units are the same for every farm and never change. */
export const units: Domain = {
  rights: { read: "everybody", write: "zuvu_info", delete: "zuvu_info" },
  resolvers: {
    Query: {
      getEnums: () => readEnumerations(),
      // An unknown name is refused instead of answered with an empty list, so a misspelt
      // enumeration doesn't look like one without values.
      getEnum: (_, args) => {
        const found = readEnumerations().find(({ name }) => name === args.enum);
        if (!found) throw notFound();
        return found.values;
      },
      // A type that no row has gives an empty list, unlike an unknown name in getEnum.
      getUnits: (_, { type }) => unitsOfMeasure.filter((unit) => unit.type === type),
    },
  },
  openRest: {
    "GET /list/units": () =>
      Response.json({
        units: legacyUnits,
        inputs: legacyUnits
          .filter(({ type }) => /weight|volume|count/.test(type))
          .map(({ id }) => id),
        lookup: Object.fromEntries(legacyUnits.map(({ id, name }) => [id, name])),
        rates: legacyUnits.filter(({ type }) => type.startsWith("rate")).map(({ id }) => id),
      }),
  },
};
