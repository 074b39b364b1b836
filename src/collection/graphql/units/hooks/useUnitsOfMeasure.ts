/*
 * Narrows the server's units to one type, and keeps the same array until the units or the type
 * change.
 */
import { useMemo } from "react";
import { isOfType } from "../isOfType";
import type { UnitOfMeasure } from "../UnitOfMeasure";
import { useServerUnits } from "./useServerUnits";

/** The server's units of one type. */
export const useUnitsOfMeasure = (unitType?: string | null): UnitOfMeasure[] => {
  const units = useServerUnits();
  return useMemo(() => units.filter((unit) => isOfType(unit, unitType)), [units, unitType]);
};
