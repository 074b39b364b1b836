import type { TypePolicy } from "@apollo/client";
import { normalizeRecipeRate } from "../recipes/lib/normalizeRecipeRate";
import { normalizeRecipeUnit } from "../recipes/lib/normalizeRecipeUnit";

export const ProductRecipeIngredientTypePolicy: TypePolicy = {
  fields: {
    amountUnit: (unit?: string) => (unit === undefined ? undefined : normalizeRecipeUnit(unit)),
    rateUnit: (rate?: string) => (rate === undefined ? undefined : normalizeRecipeRate(rate)),
  },
};
