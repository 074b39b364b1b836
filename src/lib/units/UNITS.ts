/*
 * Holds the built-in units as short rows grouped by kind and expands them into one flat list of
 * LegacyUnit records. The unit table starts with this list and searches it by symbol and older
 * name. Conversion multiplies by one rate and divides by the other, so a rate has meaning only
 * within its kind: 10 gal in qt is 10 * 128 / 32 = 40. The order of the kinds here is the order in
 * which getUnitTypes gives them.
 */
import type { LegacyUnit } from "./LegacyUnit";

/**
 * Position gives each entry its meaning, so a row can't leave out the rate and still name a
 * legacy. Without a rate, as in "total", convert falls back to NaN.
 */
type Row = [
  id: string,
  name: string,
  name_plural: string,
  symbol_plural: string,
  conversion_rate?: number,
  legacy?: string,
];

/** The kinds and their units, the base unit of each with the rate 1. */
const rowsByType: Record<string, Row[]> = {
  weight: [
    ["lb", "pound", "pounds", "lbs", 1, "pounds"],
    ["cwt", "hundredweight", "hundredweight", "cwt", 100],
    ["ton", "ton", "tons", "tons", 2000, "tons"],
    ["g", "gram", "grams", "g", 0.00220462262185, "g"],
    ["kg", "kilogram", "kilograms", "kg", 2.20462262185, "kg"],
    ["t", "metric ton", "metric tons", "t", 2204.62, "t"],
  ],
  volume: [
    ["oz", "fluid ounce", "fluid ounces", "oz", 1, "ounces"],
    ["pt", "pint", "pints", "pt", 16],
    ["qt", "quart", "quarts", "qt", 32],
    ["gal", "gallon", "gallons", "gal", 128, "gallons"],
    ["mL", "milliliter", "milliliters", "mL", 0.033814, "milliliters"],
    ["L", "liter", "liters", "L", 33.814, "liters"],
    ["yd^3", "cubic yard", "cubic yards", "yd^3", 25852.6753, "cubic yards"],
    ["acre-inch", "acre-inch", "acre-inches", "acre-inches", 3475748.57],
    ["acre-foot", "acre-foot", "acre-feet", "acre-feet", 41708982.9],
    ["cubic-foot", "cubic foot", "cubic feet", "cubic-feet", 957.506],
  ],
  count: [
    ["seed", "seed", "seeds", "seeds", 1],
    ["1k seed", "1,000 seed", "1,000 seed", "1k seed", 1000],
    ["10k seed", "10,000 seed", "10,000 seed", "10k seed", 10_000],
    ["100k seed", "100,000 seed", "100,000 seed", "100k seed", 100_000],
    ["1M seed", "1,000,000 seed", "1,000,000 seed", "1M seed", 1_000_000],
    ["80k seed", "(80k) bag", "(80k) bag", "80k seed", 80_000],
    ["140k seed", "(140k) bag", "(140k) bag", "140k seed", 140_000],
    ["200k seed", "(200k) bag", "(200k) bag", "200k seed", 200_000],
    ["220k seed", "(220k) bag", "(220k) bag", "220k seed", 220_000],
    ["230k seed", "(230k) bag", "(230k) bag", "230k seed", 230_000],
    ["600k seed", "(600k) bag", "(600k) bag", "600k seed", 600_000],
    ["750k seed", "(750k) bag", "(750k) bag", "750k seed", 750_000],
  ],
  "rate-time": [
    ["per-second", "per second", "per second", "per-second", 1],
    ["per-minute", "per minute", "per minute", "per-minute", 60],
    ["per-hour", "per hour", "per hour", "per-hour", 3600],
    ["per-day", "per day", "per day", "per-day", 86_400],
  ],
  rate: [["total", "total", "total", "total"]],
  "rate-area": [["per-acre", "per-acre", "per-acre", "per-acre"]],
  duration: [
    ["second", "second", "seconds", "seconds", 1],
    ["minute", "minute", "minutes", "minutes", 60],
    ["hour", "hour", "hours", "hours", 3600],
    ["day", "day", "days", "days", 86_400],
  ],
};

/**
 * Takes the kind first, so that the result can be passed to map for all rows of that kind. The
 * symbol, by which units are looked up, is a copy of the id. Spreading false adds nothing, so
 * `for` exists on count units alone, while a missing rate or legacy stays as a key with undefined.
 */
const toUnit =
  (type: string) =>
  ([id, name, name_plural, symbol_plural, conversion_rate, legacy]: Row): LegacyUnit => ({
    ...{ id, name, symbol: id, type, conversion_rate, name_plural, symbol_plural, legacy },
    ...(type === "count" && { for: "seed" }),
  });

/** In force until the server's own list has come. */
export const UNITS: readonly LegacyUnit[] = Object.entries(rowsByType).flatMap(([type, rows]) =>
  rows.map(toUnit(type)),
);
