import type { TypePolicy } from "@apollo/client";
import { captureException } from "@/lib/errors/report";
import { normalizeRecipeRate } from "../recipes/lib/normalizeRecipeRate";
import { normalizeRecipeUnit } from "../recipes/lib/normalizeRecipeUnit";

/** A value that nobody knows reads as null, or it would take all other recipes along. */
const readWith = (normalize: (value: string) => string) => (value?: string | null) => {
  if (!value) return value;
  try {
    return normalize(value);
  } catch (error) {
    captureException(error);
    return null;
  }
};

export const ProductRecipeIngredientTypePolicy: TypePolicy = {
  fields: {
    amountUnit: readWith(normalizeRecipeUnit),
    rateUnit: readWith(normalizeRecipeRate),
  },
};
