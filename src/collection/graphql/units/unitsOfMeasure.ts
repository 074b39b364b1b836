/*
 * Builds the table of built-in units once, on import: three lists of rows, one for each type, pass
 * through `toUnit` and are keyed by identifier. `unitsByType` filters the table and
 * `unitByLegacyValue` searches it, so both meet the units in the order of the rows: volumes,
 * weights, seed counts. Identifiers must differ across all three lists, as `keyBy` lets a later
 * row replace an earlier one.
 */
import { keyBy } from "lodash-es";
import type { UnitType } from "@/collection/graphql/generated";
import type { UnitOfMeasure } from "./UnitOfMeasure";

interface BuiltInUnit extends UnitOfMeasure {
  /** What older records call the unit. */
  legacyValue: string[];
}

/** Older records name a unit by its abbreviation, some by another text as well. */
type Row = [value: string, abbr: string, name: string, olderName?: string];

/**
 * Names may repeat, as "ounce" does here and among the weights. Abbreviations and older names must
 * not, since the search by older text stops at its first match.
 */
const volumes: Row[] = [
  ["ACRE_FOOT", "ac-ft", "acre foot", "acre-foot"],
  ["ACRE_INCH", "ac-in", "acre inch", "acre-inch"],
  ["CUBIC_FOOT", "ft^3", "cubic foot", "cubic-foot"],
  ["CUBIC_YARD", "yd^3", "cubic yard"],
  ["FLUID_OUNCE", "fl oz", "ounce"],
  ["GALLON", "gal", "gallon"],
  ["LITER", "L", "liter"],
  ["MILLILITER", "mL", "milliliter"],
  ["PINT", "pt", "pint"],
  ["QUART", "qt", "quart"],
];

const weights: Row[] = [
  ["GRAM", "g", "gram"],
  ["HUNDREDWEIGHT", "cwt", "hundredweight"],
  ["KILOGRAM", "kg", "kilogram"],
  ["METRIC_TON", "t", "tonne"],
  ["POUND", "lb", "pound"],
  ["OUNCE", "oz", "ounce"],
  ["TON", "ton", "ton"],
];

const seedCounts: Row[] = [
  ["SEED", "seed", "seed"],
  ["SEED_1K", "1k seed", "1k seed"],
  ["SEED_10K", "10k seed", "10k seed"],
  ["SEED_80K", "80k seed", "80k seed"],
  ["SEED_100K", "100k seed", "100k seed"],
  ["SEED_140K", "140k seed", "140k seed"],
  ["SEED_200K", "200k seed", "200k seed"],
  ["SEED_220K", "220k seed", "220k seed"],
  ["SEED_230K", "230k seed", "230k seed"],
  ["SEED_600K", "600k seed", "600k seed"],
  ["SEED_750K", "750k seed", "750k seed"],
  ["SEED_1M", "1M seed", "1M seed"],
];

/**
 * The row of "ACRE_INCH" gets the older texts "acre-inch" and "ac-in", that of "CUBIC_YARD" just
 * "yd^3".
 */
const toUnit =
  (type: UnitType) =>
  ([value, abbr, name, olderName]: Row): BuiltInUnit => ({
    abbr,
    name,
    type,
    value,
    legacyValue: olderName ? [olderName, abbr] : [abbr],
  });

/** The units of inputs by identifier, at hand before the server's own list has loaded. */
export const unitsOfMeasure: Record<string, BuiltInUnit> = keyBy(
  [
    ...volumes.map(toUnit("VOLUME")),
    ...weights.map(toUnit("WEIGHT")),
    ...seedCounts.map(toUnit("SEED_COUNT")),
  ],
  "value",
);
