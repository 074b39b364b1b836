export { getAllUnits } from "./queries/getAllUnits";
export { unitByLegacyValue } from "./unitByLegacyValue";
export { type UnitOfMeasure, unitsOfMeasure } from "./unitsOfMeasure";
