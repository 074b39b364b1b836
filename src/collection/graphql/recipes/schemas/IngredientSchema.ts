import { number, object, string } from "yup";
import { ActivityInputInputSchema } from "@/collection/graphql/activities";
import type { ActivityInputAmountRate } from "@/collection/graphql/generated";

const { amount, amountUnit, product } = ActivityInputInputSchema.fields;

/** One product of a mix, as its form holds it. */
export const IngredientSchema = object({
  amount,
  amountUnit,
  enterpriseId: number().label("Enterprise id").min(0),
  product,
  productRecipeId: number().label("Product recipe id").min(0),
  rateUnit: string<ActivityInputAmountRate>()
    .label("Rate")
    // biome-ignore-start lint/suspicious/noTemplateCurlyInString: the schema fills them
    .typeError("${path} is invalid")
    .defined("${path} is a required field")
    .nonNullable("${path} is a required field")
    .oneOf(["PER_ACRE", "TOTAL"], "${path} is invalid"),
  // biome-ignore-end lint/suspicious/noTemplateCurlyInString: the schema fills them
});
