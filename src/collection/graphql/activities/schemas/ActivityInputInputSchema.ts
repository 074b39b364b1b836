import { number, object, string } from "yup";
import type {
  ActivityInputAmountRate,
  ActivityInputAmountUnit,
  LandAreaUnit,
} from "@/collection/graphql/generated";
import { validActivityInputUnit } from "./validActivityInputUnit";

/** One product of an activity as it is sent. Casting keeps only what is listed. */
export const ActivityInputInputSchema = object({
  // biome-ignore-start lint/suspicious/noTemplateCurlyInString: the schema fills them
  area: number().nullable().min(0).precision({ max: 2 }),
  areaUnit: string<LandAreaUnit>().nullable().inEnum("LandAreaUnit"),
  amount: number()
    .label("Amount")
    .required()
    .min(0, "${path} can not be below zero")
    .max(9_999_999, "${path} is too large"),
  amountRate: string<ActivityInputAmountRate>()
    .label("Rate")
    .required()
    .inEnum("ActivityInputAmountRate"),
  amountUnit: string<ActivityInputAmountUnit>()
    .label("Unit")
    .nullable()
    .when("product", ([product], unit) => (product ? unit.required() : unit))
    .test(validActivityInputUnit),
  id: number().moreThan(0).integer(),
  product: number()
    .label("Input product")
    .typeError("${path} is required")
    .required()
    .moreThan(0)
    .integer(),
  // biome-ignore-end lint/suspicious/noTemplateCurlyInString: the schema fills them
});
