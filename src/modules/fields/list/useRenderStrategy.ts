import { useMemo } from "react";
import type { FieldIndexValue, RenderStrategy } from "../FieldIndexContext";

const getRainfallStrategy = (fieldCount: number): RenderStrategy => {
  if (fieldCount <= 250) return "standard";
  return fieldCount <= 450 ? "delayed" : "throttled";
};

/** How eagerly a list of so many fields draws its cards and their rain charts. */
export const useRenderStrategy = (fieldCount: number): FieldIndexValue["renderStrategy"] => {
  const card = fieldCount <= 1000 ? "standard" : "delayed";
  const rainfall = getRainfallStrategy(fieldCount);
  return useMemo(() => ({ card, rainfall }), [card, rainfall]);
};
