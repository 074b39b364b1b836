import { unitByLegacyValue } from "../../units/unitByLegacyValue";
import { unitsOfMeasure } from "../../units/unitsOfMeasure";

/** The unit's value, given as a value ("GALLON") or in an older form ("gal"). */
export const normalizeRecipeUnit = (unit: string): string => {
  const known = Object.hasOwn(unitsOfMeasure, unit) ? unit : unitByLegacyValue(unit)?.value;
  if (!known) throw new Error(`Unexpected product recipe unit "${unit}"`);
  return known;
};
