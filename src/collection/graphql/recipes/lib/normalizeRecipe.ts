import { unitByLegacyValue } from "../../units/unitByLegacyValue";
import { unitsOfMeasure } from "../../units/unitsOfMeasure";

/** The unit's value, given as a value ("GALLON") or in an older form ("gal"). */
export const normalizeRecipeUnit = (unit: string): string => {
  const known = Object.hasOwn(unitsOfMeasure, unit) ? unit : unitByLegacyValue(unit)?.value;
  if (!known) throw new Error(`Unexpected product recipe unit "${unit}"`);
  return known;
};

const rates = new Map([
  ["per-acre", "PER_ACRE"],
  ["PER_ACRE", "PER_ACRE"],
  ["total", "TOTAL"],
  ["TOTAL", "TOTAL"],
]);

/** The rate's value, given in its present or its older form. */
export const normalizeRecipeRate = (rate: string): string => {
  const known = rates.get(rate);
  if (!known) throw new Error(`Unexpected product recipe rate "${rate}"`);
  return known;
};
