import { number, object } from "yup";
import { ProductPurchaseInputSchema } from "@/collection/graphql/products";

const { amountUnit, cost, costRate, id, product } = ProductPurchaseInputSchema.fields;

/** One product of a purchase, as its form holds it. Returned goods have a negative amount. */
export const PurchaseInputSchema = object({
  // biome-ignore-start lint/suspicious/noTemplateCurlyInString: the schema fills them
  amount: number()
    .label("Amount")
    .required()
    .lessThan(10_000_000, "${path} is too large")
    .notOneOf([0], "${path} of 0 is not allowed"),
  // biome-ignore-end lint/suspicious/noTemplateCurlyInString: the schema fills them
  amountUnit,
  cost,
  costRate,
  id,
  product,
});
