/*
 * Checks several products bought together: the shared fields keep the rules of a single purchase,
 * and at least one row is required.
 */
import { array, object } from "yup";
import { ProductPurchaseInputSchema } from "@/collection/graphql/products";
import { PurchaseInputSchema } from "../schemas";

const { date, id, vendor } = ProductPurchaseInputSchema.fields;

/** Several products that were bought together. */
export const ProductPurchaseFormSchema = object({
  date,
  id,
  inputs: array().of(PurchaseInputSchema).label("Product inputs").required().min(1),
  vendor,
});
