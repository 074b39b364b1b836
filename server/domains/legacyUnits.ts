/** A unit as the older records name it, with its rate to the base unit of its kind. */
interface LegacyUnit {
  /**
   * Readable, and shown as the symbol too, so a changed id also changes what people read.
   */
  id: string;
  name: string;
  symbol: string;
  /**
   * Rates compare only within one type. The ounce here is a fluid one, so "oz" is a volume and
   * can't be turned into pounds.
   */
  type: string;
  name_plural: string;
  symbol_plural: string;
  /**
   * How many base units one of this unit holds: 3 cwt are 3 * 100 = 300 lb. For rate-time it is
   * the seconds in the period, so 3600 per-hour equals 1 per-second. Undefined for "total" and
   * "per-acre", which have no fixed rate.
   */
  conversion_rate?: number;
  legacy?: string;
  /**
   * Present on units of type count only; on others the key itself is missing.
   */
  for?: string;
}

/**
 * Read by position. The last two may be left off, but a row with a legacy name must fill the place
 * of the rate before it.
 */
type Row = [
  id: string,
  name: string,
  namePlural: string,
  symbolPlural: string,
  type: string,
  conversionRate?: number,
  legacy?: string,
];

/**
 * The rates are rounded to different lengths: 1000 kg come to 2204.62262185 lb, but 1 t to
 * 2204.62. Sums that mix them can differ slightly.
 */
const rows: Row[] = [
  ["lb", "pound", "pounds", "lbs", "weight", 1, "pounds"],
  ["cwt", "hundredweight", "hundredweight", "cwt", "weight", 100],
  ["ton", "ton", "tons", "tons", "weight", 2000, "tons"],
  ["g", "gram", "grams", "g", "weight", 0.00220462262185, "g"],
  ["kg", "kilogram", "kilograms", "kg", "weight", 2.20462262185, "kg"],
  ["t", "metric ton", "metric tons", "t", "weight", 2204.62, "t"],
  ["oz", "fluid ounce", "fluid ounces", "oz", "volume", 1, "ounces"],
  ["pt", "pint", "pints", "pt", "volume", 16],
  ["qt", "quart", "quarts", "qt", "volume", 32],
  ["gal", "gallon", "gallons", "gal", "volume", 128, "gallons"],
  ["mL", "milliliter", "milliliters", "mL", "volume", 0.033814, "milliliters"],
  ["L", "liter", "liters", "L", "volume", 33.814, "liters"],
  ["yd^3", "cubic yard", "cubic yards", "yd^3", "volume", 25852.6753, "cubic yards"],
  ["acre-inch", "acre-inch", "acre-inches", "acre-inches", "volume", 3475748.57],
  ["acre-foot", "acre-foot", "acre-feet", "acre-feet", "volume", 41708982.9],
  ["cubic-foot", "cubic foot", "cubic feet", "cubic-feet", "volume", 957.506],
  ["seed", "seed", "seeds", "seeds", "count", 1],
  ["1k seed", "1,000 seed", "1,000 seed", "1k seed", "count", 1000],
  ["10k seed", "10,000 seed", "10,000 seed", "10k seed", "count", 10000],
  ["100k seed", "100,000 seed", "100,000 seed", "100k seed", "count", 100000],
  ["1M seed", "1,000,000 seed", "1,000,000 seed", "1M seed", "count", 1000000],
  ["80k seed", "(80k) bag", "(80k) bag", "80k seed", "count", 80000],
  ["140k seed", "(140k) bag", "(140k) bag", "140k seed", "count", 140000],
  ["200k seed", "(200k) bag", "(200k) bag", "200k seed", "count", 200000],
  ["220k seed", "(220k) bag", "(220k) bag", "220k seed", "count", 220000],
  ["230k seed", "(230k) bag", "(230k) bag", "230k seed", "count", 230000],
  ["600k seed", "(600k) bag", "(600k) bag", "600k seed", "count", 600000],
  ["750k seed", "(750k) bag", "(750k) bag", "750k seed", "count", 750000],
  ["per-second", "per second", "per second", "per-second", "rate-time", 1],
  ["per-minute", "per minute", "per minute", "per-minute", "rate-time", 60],
  ["per-hour", "per hour", "per hour", "per-hour", "rate-time", 3600],
  ["per-day", "per day", "per day", "per-day", "rate-time", 86400],
  ["total", "total", "total", "total", "rate"],
  ["per-acre", "per-acre", "per-acre", "per-acre", "rate-area"],
  ["second", "second", "seconds", "seconds", "duration", 1],
  ["minute", "minute", "minutes", "minutes", "duration", 60],
  ["hour", "hour", "hours", "hours", "duration", 3600],
  ["day", "day", "days", "days", "duration", 86400],
];

/**
 * Turns positions into named keys. Where a row ends early, conversion_rate and legacy are still
 * set, as undefined.
 */
export const legacyUnits = rows.map(
  ([id, name, name_plural, symbol_plural, type, conversion_rate, legacy]): LegacyUnit => ({
    id,
    name,
    symbol: id,
    type,
    name_plural,
    symbol_plural,
    conversion_rate,
    legacy,
    ...(type === "count" && { for: "seed" }),
  }),
);
