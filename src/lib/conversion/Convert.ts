const poundsPerUnit = { cwt: 100, kg: 2.20462262185, lb: 1, lbs: 1, ton: 2000 } as const;

/** A unit in which stored grain is told. */
export type GrainUnit = keyof typeof poundsPerUnit | "bu";

/** Pounds in a bushel of a commodity that doesn't say. */
const usualBushelSize = 60;

/** The older records carry every weight in pounds. */
export const Convert = {
  toBushelSize: (bushelSize?: number | null): number => bushelSize || usualBushelSize,

  to: (unit: GrainUnit, lbs: number, bushelSize?: number | null): number =>
    lbs / (unit === "bu" ? Convert.toBushelSize(bushelSize) : poundsPerUnit[unit]),
};
