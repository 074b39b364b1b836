import { type AnyObject, mixed, number, object, string, type TestContext } from "yup";
import type {
  CashContractType,
  CommodityFragment,
  ContractStatus,
} from "@/collection/graphql/generated";
import { cashContractFields } from "@/components/contract";
import { sumDecimals } from "@/lib/decimal";
import type { ListedContract } from "./cashContractValues";

/** What the rules ask for beside the form's own values. */
interface CashContractContext {
  getCommodityById: (id?: number | string | null) => CommodityFragment | undefined;
  /** The contract as the form found it. */
  opened?: ListedContract;
}

const { quantity, quantityCanceled, quantityDelivered } = cashContractFields;

const quantities = ["quantity", "quantityCanceled", "quantityDelivered"] as const;

/**
 * Nobody can deliver and cancel more than was sold. But trucks bring a few bushels more: what the user
 * leaves as it is doesn't keep the rest from being saved.
 */
const checkQuantities = (_: unknown, { createError, options, parent }: TestContext<AnyObject>) => {
  const { opened }: Partial<CashContractContext> = { ...options.context };
  if (opened && quantities.every((name) => (parent[name] ?? 0) === (opened[name] ?? 0)))
    return true;
  const sold = parent.quantity ?? 0;
  const canceled = parent.quantityCanceled ?? 0;
  const delivered = parent.quantityDelivered ?? 0;
  if (sumDecimals([canceled, delivered]) <= sold) return true;
  return createError({
    message: `${quantityCanceled.spec.label} (${canceled}) and ${quantityDelivered.spec.label} (${delivered}) must be less than or equal to ${quantity.spec.label} (${sold})`,
  });
};

const anyCommodity: readonly CashContractType[] = ["CASH", "OTHER", "SPOT"];
const tradedCommodity: readonly CashContractType[] = [...anyCommodity, "BASIS", "HEDGE_TO_ARRIVE"];

/** Where no exchange sets a price, a contract can't leave a part of it open to the exchange. */
export const isTypeAllowed = (
  type: string,
  commodity?: Pick<CommodityFragment, "isExchangeTraded">,
) => (commodity?.isExchangeTraded ? tradedCommodity : anyCommodity).some((each) => each === type);

const checkType = (_: unknown, { options, parent }: TestContext<AnyObject>) => {
  const { contractType, commodityId } = parent;
  const context: Partial<CashContractContext> = { ...options.context };
  const commodity = context.getCommodityById?.(commodityId);
  const isLoading = commodityId && !commodity;
  return !contractType || isLoading || isTypeAllowed(contractType, commodity);
};

const statuses: ContractStatus[] = ["CLOSED", "OPEN", "UNFILLED", "UNPRICED"];

/** One that was stored without a quantity can be changed elsewhere, too. */
const soldQuantity = quantity
  .when("$opened", ([opened], schema) =>
    opened?.quantity === 0 ? schema.min(0) : schema.moreThan(0),
  )
  .required()
  .test("quantities", checkQuantities);

/** What is right in a contract that the farm has entered. */
export const ManualCashContractSchema = object({
  ...cashContractFields,
  buyer: cashContractFields.buyer.test(
    "filled",
    "Buyer is a required field",
    (buyer) => buyer !== "",
  ),
  commodityId: number()
    .label("Commodity")
    .integer()
    .positive()
    .required()
    .test(
      "type",
      "Non-exchange traded commodities can only use Cash, Spot, or Other contract types",
      checkType,
    ),
  cropYear: number().label("Crop Year").required(),
  contractDate: cashContractFields.contractDate.required(),
  contractType: mixed<CashContractType>()
    .label("Contract Type")
    .required()
    .test(
      "type",
      "Contract Type can only be Cash, Spot, or Other for non-exchange traded commodities",
      checkType,
    ),
  contractStatus: cashContractFields.contractStatus.oneOf(statuses).required(),
  quantity: soldQuantity,
  quantityDelivered: quantityDelivered.min(0).test("quantities", checkQuantities),
  quantityCanceled: quantityCanceled.min(0).test("quantities", checkQuantities),
});

/** What is right in a contract that came from its buyer, who may sell in other ways than the farm. */
export const ImportedCashContractSchema = ManualCashContractSchema.shape({
  commodityId: number().label("Commodity").required(),
  contractType: mixed<CashContractType>().label("Contract Type").required(),
  buyer: cashContractFields.buyer.required(),
  contractNumber: cashContractFields.contractNumber.required(),
  quantityDelivered: quantityDelivered.min(0).required().test("quantities", checkQuantities),
});

export const EditNotesSchema = object({ notes: string().label("Notes").trim().nullable() });
