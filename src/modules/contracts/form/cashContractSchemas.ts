import { type AnyObject, mixed, number, object, string, type TestContext } from "yup";
import type {
  CashContractType,
  CommodityFragment,
  ContractStatus,
} from "@/collection/graphql/generated";
import { sumDecimals } from "@/lib/decimal";
import { nanTransform } from "@/lib/validation";

/** What the rules ask for beside the form's own values. */
interface CashContractContext {
  getCommodityById: (id?: number | string | null) => CommodityFragment | undefined;
}

const quantityLabels = {
  quantity: "Quantity Contracted",
  quantityCanceled: "Quantity Canceled",
  quantityDelivered: "Quantity Delivered",
};

const amount = (name: keyof typeof quantityLabels) =>
  number().label(quantityLabels[name]).transform(nanTransform);

/** Nobody can deliver and cancel more than was sold. */
const checkQuantities = (_: unknown, { createError, parent }: TestContext<AnyObject>) => {
  const quantity = parent.quantity ?? 0;
  const canceled = parent.quantityCanceled ?? 0;
  const delivered = parent.quantityDelivered ?? 0;
  if (sumDecimals([canceled, delivered]) <= quantity) return true;
  const { quantityCanceled, quantityDelivered } = quantityLabels;
  return createError({
    message: `${quantityCanceled} (${canceled}) and ${quantityDelivered} (${delivered}) must be less than or equal to ${quantityLabels.quantity} (${quantity})`,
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

/** What is right in a contract that the farm has entered. */
export const ManualCashContractSchema = object({
  // No row shows it, but a contract that is sent without its basis loses it.
  basis: number().nullable(),
  buyer: string()
    .label("Buyer")
    .trim()
    .nullable()
    .test("filled", "Buyer is a required field", (buyer) => buyer !== ""),
  contractNumber: string().label("Contract Number").trim().nullable(),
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
  marketedCropId: number().integer().positive().nullable(),
  contractDate: string().label("Booked Date").required(),
  contractType: mixed<CashContractType>()
    .label("Contract Type")
    .required()
    .test(
      "type",
      "Contract Type can only be Cash, Spot, or Other for non-exchange traded commodities",
      checkType,
    ),
  contractStatus: mixed<ContractStatus>().label("Status").oneOf(statuses).required(),
  quantity: amount("quantity").moreThan(0).required().test("quantities", checkQuantities),
  quantityDelivered: amount("quantityDelivered")
    .min(0)
    .nullable()
    .test("quantities", checkQuantities),
  quantityCanceled: amount("quantityCanceled")
    .min(0)
    .nullable()
    .test("quantities", checkQuantities),
});

/** What is right in a contract that came from its buyer, who may sell in other ways than the farm. */
export const ImportedCashContractSchema = ManualCashContractSchema.shape({
  commodityId: number().label("Commodity").required(),
  contractType: mixed<CashContractType>().label("Contract Type").required(),
  buyer: string().label("Buyer").trim().required(),
  contractNumber: string().label("Contract Number").trim().required(),
  quantityDelivered: amount("quantityDelivered")
    .min(0)
    .required()
    .test("quantities", checkQuantities),
});

export const EditNotesSchema = object({ notes: string().label("Notes").trim().nullable() });
