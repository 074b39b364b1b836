/** How much of the least unit of its kind each unit holds: of seeds, fluid ounces and ounces. */
const sizes = {
  COUNT: {
    SEED: 1,
    SEED_1K: 1e3,
    SEED_10K: 1e4,
    SEED_80K: 8e4,
    SEED_100K: 1e5,
    SEED_140K: 1.4e5,
    SEED_200K: 2e5,
    SEED_220K: 2.2e5,
    SEED_230K: 2.3e5,
    SEED_600K: 6e5,
    SEED_750K: 7.5e5,
    SEED_1M: 1e6,
  },
  VOLUME: {
    FLUID_OUNCE: 1,
    PINT: 16,
    QUART: 32,
    GALLON: 128,
    MILLILITER: 0.0338140227,
    LITER: 33.8140227,
    CUBIC_FOOT: 957.506494,
    CUBIC_YARD: 25852.6753,
    ACRE_INCH: 3475748.57,
    ACRE_FOOT: 41708982.9,
  },
  WEIGHT: {
    OUNCE: 1,
    POUND: 16,
    HUNDREDWEIGHT: 1600,
    TON: 32000,
    GRAM: 0.0352739619,
    KILOGRAM: 35.2739619,
    METRIC_TON: 35273.9619,
  },
} satisfies Record<string, Record<string, number>>;

export type UnitKind = keyof typeof sizes;

/** What is to be measured. Only seed that is sold by weight comes in bushels. */
export interface Measured {
  kind: UnitKind;
  /** How many pounds a bushel of it weighs. */
  bushelSize?: number | null;
}

const sizesOf = ({ kind, bushelSize }: Measured): Record<string, number> =>
  kind === "WEIGHT" && bushelSize
    ? { ...sizes.WEIGHT, BUSHEL: bushelSize * sizes.WEIGHT.POUND }
    : sizes[kind];

export const isMeasuredIn = (measured: Measured, unit: unknown) =>
  String(unit) in sizesOf(measured);

/** 2 gallons are 256 fluid ounces. Units that the product isn't measured in any more count for nothing. */
export const convertAmount = (amount: number, from: string, to: string, measured: Measured) => {
  const { [from]: size, [to]: wantedSize } = sizesOf(measured);
  return size && wantedSize ? (amount * size) / wantedSize : 0;
};
