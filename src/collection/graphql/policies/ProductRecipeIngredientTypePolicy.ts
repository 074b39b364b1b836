import type { TypePolicy } from "@apollo/client";
import { captureException } from "@/lib/errors/report";
import { normalizeRecipeRate, normalizeRecipeUnit } from "../recipes/lib/normalizeRecipe";

/** One unknown value reads null: a failed read would hide every recipe of the list. */
const readWith = (normalize: (value: string) => string) => (value?: string | null) => {
  if (typeof value !== "string") return value;
  try {
    return normalize(value);
  } catch (error) {
    captureException(error);
    return null;
  }
};

export const ProductRecipeIngredientTypePolicy: TypePolicy = {
  fields: { amountUnit: readWith(normalizeRecipeUnit), rateUnit: readWith(normalizeRecipeRate) },
};
