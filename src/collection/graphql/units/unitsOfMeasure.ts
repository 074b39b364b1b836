export interface UnitOfMeasure {
  /** Written after amounts. */
  abbr: string;
  name: string;
  type: "SEED_COUNT" | "VOLUME" | "WEIGHT";
  value: string;
  /** What older records call the unit. */
  legacyValue: string[];
}

/** The units of inputs, at hand before the server's own list has loaded. */
export const unitsOfMeasure: Record<string, UnitOfMeasure> = {
  ACRE_FOOT: {
    abbr: "ac-ft",
    name: "acre foot",
    type: "VOLUME",
    value: "ACRE_FOOT",
    legacyValue: ["acre-foot", "ac-ft"],
  },
  ACRE_INCH: {
    abbr: "ac-in",
    name: "acre inch",
    type: "VOLUME",
    value: "ACRE_INCH",
    legacyValue: ["acre-inch", "ac-in"],
  },
  CUBIC_FOOT: {
    abbr: "ft^3",
    name: "cubic foot",
    type: "VOLUME",
    value: "CUBIC_FOOT",
    legacyValue: ["cubic-foot", "ft^3"],
  },
  CUBIC_YARD: {
    abbr: "yd^3",
    name: "cubic yard",
    type: "VOLUME",
    value: "CUBIC_YARD",
    legacyValue: ["yd^3"],
  },
  FLUID_OUNCE: {
    abbr: "fl oz",
    name: "ounce",
    type: "VOLUME",
    value: "FLUID_OUNCE",
    legacyValue: ["fl oz"],
  },
  GALLON: { abbr: "gal", name: "gallon", type: "VOLUME", value: "GALLON", legacyValue: ["gal"] },
  LITER: { abbr: "L", name: "liter", type: "VOLUME", value: "LITER", legacyValue: ["L"] },
  MILLILITER: {
    abbr: "mL",
    name: "milliliter",
    type: "VOLUME",
    value: "MILLILITER",
    legacyValue: ["mL"],
  },
  PINT: { abbr: "pt", name: "pint", type: "VOLUME", value: "PINT", legacyValue: ["pt"] },
  QUART: { abbr: "qt", name: "quart", type: "VOLUME", value: "QUART", legacyValue: ["qt"] },
  GRAM: { abbr: "g", name: "gram", type: "WEIGHT", value: "GRAM", legacyValue: ["g"] },
  HUNDREDWEIGHT: {
    abbr: "cwt",
    name: "hundredweight",
    type: "WEIGHT",
    value: "HUNDREDWEIGHT",
    legacyValue: ["cwt"],
  },
  KILOGRAM: {
    abbr: "kg",
    name: "kilogram",
    type: "WEIGHT",
    value: "KILOGRAM",
    legacyValue: ["kg"],
  },
  METRIC_TON: { abbr: "t", name: "tonne", type: "WEIGHT", value: "METRIC_TON", legacyValue: ["t"] },
  POUND: { abbr: "lb", name: "pound", type: "WEIGHT", value: "POUND", legacyValue: ["lb"] },
  OUNCE: { abbr: "oz", name: "ounce", type: "WEIGHT", value: "OUNCE", legacyValue: ["oz"] },
  TON: { abbr: "ton", name: "ton", type: "WEIGHT", value: "TON", legacyValue: ["ton"] },
  SEED: { abbr: "seed", name: "seed", type: "SEED_COUNT", value: "SEED", legacyValue: ["seed"] },
  SEED_1K: {
    abbr: "1k seed",
    name: "1k seed",
    type: "SEED_COUNT",
    value: "SEED_1K",
    legacyValue: ["1k seed"],
  },
  SEED_10K: {
    abbr: "10k seed",
    name: "10k seed",
    type: "SEED_COUNT",
    value: "SEED_10K",
    legacyValue: ["10k seed"],
  },
  SEED_80K: {
    abbr: "80k seed",
    name: "80k seed",
    type: "SEED_COUNT",
    value: "SEED_80K",
    legacyValue: ["80k seed"],
  },
  SEED_100K: {
    abbr: "100k seed",
    name: "100k seed",
    type: "SEED_COUNT",
    value: "SEED_100K",
    legacyValue: ["100k seed"],
  },
  SEED_140K: {
    abbr: "140k seed",
    name: "140k seed",
    type: "SEED_COUNT",
    value: "SEED_140K",
    legacyValue: ["140k seed"],
  },
  SEED_200K: {
    abbr: "200k seed",
    name: "200k seed",
    type: "SEED_COUNT",
    value: "SEED_200K",
    legacyValue: ["200k seed"],
  },
  SEED_220K: {
    abbr: "220k seed",
    name: "220k seed",
    type: "SEED_COUNT",
    value: "SEED_220K",
    legacyValue: ["220k seed"],
  },
  SEED_230K: {
    abbr: "230k seed",
    name: "230k seed",
    type: "SEED_COUNT",
    value: "SEED_230K",
    legacyValue: ["230k seed"],
  },
  SEED_600K: {
    abbr: "600k seed",
    name: "600k seed",
    type: "SEED_COUNT",
    value: "SEED_600K",
    legacyValue: ["600k seed"],
  },
  SEED_750K: {
    abbr: "750k seed",
    name: "750k seed",
    type: "SEED_COUNT",
    value: "SEED_750K",
    legacyValue: ["750k seed"],
  },
  SEED_1M: {
    abbr: "1M seed",
    name: "1M seed",
    type: "SEED_COUNT",
    value: "SEED_1M",
    legacyValue: ["1M seed"],
  },
};
