/*
 * Maps each yield unit of the server to the unit grain is weighed in and to the word shown to
 * people. isYieldUnit guards the lookups in that table.
 */
import type { CropYieldUnit } from "@/collection/graphql/generated";
import type { GrainUnit } from "@/lib/conversion";

interface YieldUnit {
  /** What grain is weighed in. */
  grainUnit: GrainUnit;
  word: string;
}

const units: Record<CropYieldUnit, YieldUnit> = {
  BUSHEL: { grainUnit: "bu", word: "bushel" },
  HUNDREDWEIGHT: { grainUnit: "cwt", word: "hundredweight" },
  KILOGRAM: { grainUnit: "kg", word: "kilogram" },
  POUND: { grainUnit: "lbs", word: "pound" },
  TON: { grainUnit: "ton", word: "ton" },
};

export const isYieldUnit = (unit?: string | null): unit is CropYieldUnit =>
  unit != null && Object.hasOwn(units, unit);

/**
 * A missing or unknown unit falls back to bushels, so callers always get a unit.
 */
export const getGrainUnit = (unit?: string | null): GrainUnit =>
  isYieldUnit(unit) ? units[unit].grainUnit : "bu";

/** One bushel, but 1.5 bushels. */
export const getUnitCopy = (unit: CropYieldUnit, amount: number): string =>
  amount === 1 ? units[unit].word : `${units[unit].word}s`;
