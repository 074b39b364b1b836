import type { UnitOfMeasure } from "./UnitOfMeasure";
import { unitsOfMeasure } from "./unitsOfMeasure";

/** The unit that an older record calls by this text. */
export const unitByLegacyValue = (legacyValue?: string | null): UnitOfMeasure | null =>
  Object.values(unitsOfMeasure).find((unit) => unit.legacyValue.some((v) => v === legacyValue)) ??
  null;
