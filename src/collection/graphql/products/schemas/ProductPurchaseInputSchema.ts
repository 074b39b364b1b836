import { date, number, object, string } from "yup";
import type {
  ProductPurchaseAmountUnit,
  ProductPurchaseCostRate,
} from "@/collection/graphql/generated";

/**
 * A date travels as a moment in UTC. East of Greenwich the local midnight still belongs to the day
 * before, so there the day starts with UTC's midnight.
 */
const atPickedDay = (date: Date | undefined) => {
  if (!date || Number.isNaN(date.getTime())) return date;
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  return new Date(Math.max(new Date(year, month, day).getTime(), Date.UTC(year, month, day)));
};

/** One purchase as it is sent. Casting keeps only what is listed. */
export const ProductPurchaseInputSchema = object({
  // biome-ignore-start lint/suspicious/noTemplateCurlyInString: the schema fills them
  amount: number().label("Amount").required().notOneOf([0], "${path} can not be 0"),
  amountUnit: string<ProductPurchaseAmountUnit>()
    .label("Unit")
    .required()
    .inEnum("ProductPurchaseAmountUnit"),
  cropYear: number().label("Crop year").required().moreThan(0),
  date: date().label("Purchase date").transform(atPickedDay).required(),
  id: number().moreThan(0).integer(),
  product: number()
    .label("Input")
    .typeError("${path} is required")
    .required()
    .moreThan(0)
    .integer(),
  vendor: string().label("Vendor").nullable().trim(),
  cost: number()
    .label("Cost")
    .typeError("${path} is a required field")
    .required()
    .moreThan(0, "${path} must be more than 0")
    .currency("${path} is an invalid currency amount"),
  costRate: string<ProductPurchaseCostRate>()
    .label("Rate")
    .required()
    .inEnum("ProductPurchaseCostRate"),
  // biome-ignore-end lint/suspicious/noTemplateCurlyInString: the schema fills them
});
