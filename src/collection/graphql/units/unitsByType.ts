import { isOfType } from "./isOfType";
import type { UnitOfMeasure } from "./UnitOfMeasure";
import { unitsOfMeasure } from "./unitsOfMeasure";

/** The built-in units of one type. */
export const unitsByType = (unitType?: string | null): UnitOfMeasure[] =>
  Object.values(unitsOfMeasure).filter((unit) => isOfType(unit, unitType));
