/*
 * Decides whether a marketing plan may be saved, and turns the text of the input boxes into
 * numbers on the way. Several tests depend on a sibling value, read through `parent`: the pricing
 * choice decides whether a budget price is needed, and the cost switch decides which of the two
 * kinds of cost is checked. The other plans of the farm come in through the validation context.
 * `isPricedByExchange` and `isFieldsRequired` also steer the form's rows, so a change to them
 * affects both what is shown and what is demanded.
 */
import { array, boolean, type InferType, mixed, number, object, string } from "yup";
import type {
  CommodityFragment,
  ProductionCostCategory,
  ProductionCostUnit,
} from "@/collection/graphql/generated";
import { nanTransform } from "@/lib/validation";
import type { KnownCrop } from "./OpenedCrop";

/** Stands where no category is chosen yet. */
export const NO_CATEGORY = "SELECT";

/** What the rules ask for beside the form's own values. */
export interface CropFormContext {
  /** The farm's plans of the year, and what could be planned. */
  marketedCrops: readonly KnownCrop[];
  /** The edited plan; none for a new one. */
  id?: number;
}

/**
 * Asks for just these two values, so that the form's values and yup's untyped `parent` both fit.
 */
interface PricedCrop {
  commodity?: Pick<CommodityFragment, "marketSymbol"> | null;
  disableExchangePricing?: boolean;
}

/** Whether the exchange prices the crop, and not the farm's budget. */
export const isPricedByExchange = ({ commodity, disableExchangePricing }: PricedCrop): boolean =>
  Boolean(commodity?.marketSymbol) && !disableExchangePricing;

/** A second plan of the same crop has to say for which fields it is. */
export const isFieldsRequired = (
  commodity: { id: number } | null | undefined,
  { id, marketedCrops }: CropFormContext,
): boolean =>
  marketedCrops.some((other) => other.commodity?.id === commodity?.id && other.id !== id);

/**
 * A missing or null cost fails as well, since Number makes NaN or 0 of it.
 */
const isCompleteCost = ({ category, cost }: { category?: string | null; cost?: unknown }) =>
  Boolean(category) && category !== NO_CATEGORY && Number(cost) > 0;

/**
 * Null is allowed as a type so that an empty box gets the message of its own test, or passes where
 * there is none, as for the basis.
 */
const amount = () => number().transform(nanTransform).nullable();
/**
 * Number(null) is 0 and Number(undefined) is NaN, so a missing amount is refused like a zero.
 */
const isPositive = (value: unknown) => Number(value) > 0;
/**
 * One cent is the least that counts as a price: 0.005 fails and 0.01 passes.
 */
const isPrice = (value: unknown) => Number(value) >= 0.01;

/** What is right in a marketing plan. */
export const CropFormSchema = object({
  name: string()
    .label("Name")
    .default("")
    .test("filled", "Name is a required field", (name) => Boolean(name.trim())),
  commodity: mixed<CommodityFragment>()
    .label("Commodity")
    .required("Commodity is a required field"),
  fields: array()
    .of(number().required())
    .label("Fields")
    .default([])
    .test("enough", "Fields is a required field", (fields, { options, parent }) => {
      // Validation may run without a context. Spreading undefined adds nothing, so the list stays
      // empty and no fields are demanded.
      const context: CropFormContext = { marketedCrops: [], ...options.context };
      // With a stored corn plan 7, a new corn plan without fields fails, while editing 7 passes
      // because it skips itself. A known crop without an id equals the missing id of a new plan
      // and doesn't count either.
      return fields.length > 0 || !isFieldsRequired(parent.commodity, context);
    }),
  createFieldCrops: boolean().default(false),
  acresPlanted: amount()
    .label("Crop acres")
    .test("positive", "Crop acres must be greater than zero", isPositive),
  averageYield: amount()
    .label("Average yield")
    .test("positive", "Average yield must be greater than zero", isPositive),
  disableExchangePricing: boolean().default(false),
  harvestBasis: amount().label("Estimated Basis").typeError("Harvest basis is invalid"),
  harvestPrice: amount()
    .label("Budget price")
    .test(
      "price",
      "Budget price must be greater than zero",
      (price, { parent }) => isPricedByExchange(parent) || isPrice(price),
    ),
  useItemizedProductionCosts: boolean().default(false),
  productionCost: amount().test(
    "price",
    "Production costs must be greater than 0.01",
    (cost, { parent }) => parent.useItemizedProductionCosts || isPrice(cost),
  ),
  productionCostUnit: mixed<ProductionCostUnit>().default("PER_ACRE"),
  itemizedProductionCosts: array()
    .of(
      object({
        category: mixed<ProductionCostCategory | typeof NO_CATEGORY>().default(NO_CATEGORY),
        cost: amount(),
        unit: mixed<ProductionCostUnit>().default("PER_ACRE"),
      }),
    )
    .default([])
    .test(
      "complete",
      "Amount > 0 and select category",
      (costs, { parent }) =>
        !parent.useItemizedProductionCosts || (costs.length > 0 && costs.every(isCompleteCost)),
    ),
  year: number().required(),
});

/**
 * The plan after casting, with numbers or null where the form may hold text. It is derived from
 * the schema, so it changes along with the rules above.
 */
export type CheckedCrop = InferType<typeof CropFormSchema>;
