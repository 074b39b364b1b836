import { array, number, object, string } from "yup";
import { IngredientSchema } from "./IngredientSchema";

/** A whole mix, as its form holds it. Casting keeps only what is listed. */
export const ProductRecipeFormSchema = object({
  enterpriseId: number().label("Enterprise id").min(0),
  id: number().moreThan(0).integer(),
  ingredients: array().label("Ingredients").of(IngredientSchema).required(),
  name: string().label("Name").trim().required(),
});
