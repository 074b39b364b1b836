export { useUnitOfMeasure } from "./hooks/useUnitOfMeasure";
export { useUnits } from "./hooks/useUnits";
export { useUnitsOfMeasure } from "./hooks/useUnitsOfMeasure";
export { getAllUnits } from "./queries/getAllUnits";
export type { UnitOfMeasure } from "./UnitOfMeasure";
export { unitByLegacyValue } from "./unitByLegacyValue";
export { unitsByType } from "./unitsByType";
