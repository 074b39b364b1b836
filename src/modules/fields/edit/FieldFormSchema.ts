/*
 * Requires a name that isn't blank, a positive acreage and, in each row of production history, a
 * commodity and a positive yield; land value may be missing.
 */
import { array, number, object, string } from "yup";
import { nanTransform } from "@/lib/validation";

const amount = () => number().transform(nanTransform);

/** What must be right before a field is saved. */
export const FieldFormSchema = object({
  name: string().trim().required(),
  acreage: amount().required().positive(),
  landValue: amount(),
  productionHistory: array(
    object({
      commodityId: number().required(),
      yieldPerAcre: amount().required().positive(),
    }),
  ),
});
