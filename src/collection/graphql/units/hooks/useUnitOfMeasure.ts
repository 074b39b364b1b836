import type { UnitOfMeasure } from "../UnitOfMeasure";
import { useServerUnits } from "./useServerUnits";

/** The server's unit with this identifier. */
export const useUnitOfMeasure = (unit?: string | null): UnitOfMeasure | undefined =>
  useServerUnits().find(({ value }) => value === unit);
