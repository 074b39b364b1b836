/*
 * Extends the create schema with an id that must be present.
 */
import { number } from "yup";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";

export const UpdateCommodityInputSchema = CreateCommodityInputSchema.shape({
  id: number().integer().required(),
});
