/*
 * Defines what the cash, futures and options forms accept, and the message each refusal shows. A
 * shared set of fields is spread into all three schemas, and later keys replace earlier ones,
 * which is how each adds its own rule for the reference contract. Many rules depend on sibling
 * values, above all the status and the subtype. The cash schema also reads the validation context,
 * so whoever runs it has to pass that along.
 */
import { type AnyObject, mixed, number, object, string, type TestContext } from "yup";
import type {
  CashContractType,
  ContractStatus,
  FuturesContractType,
  OptionsContractType,
} from "@/collection/graphql/generated";
import { cashContractFields } from "@/components/contract";
import { nanTransform } from "@/lib/validation";

/** These are priced between a floor and a ceiling. */
export const hasPriceRange = (type?: string | null) =>
  type === "MIN_MAX" || type === "MIN_MAX_AUTOMATIC";

/** These are priced over some weeks. */
export const hasPricingWindow = (type?: string | null) =>
  type === "MIN_MAX_AUTOMATIC" || type === "AUTOMATIC";

/** These get their price from the market, later. */
export const isPricedLater = (type?: string | null) =>
  hasPriceRange(type) || hasPricingWindow(type);

/**
 * Gets all values of the contract, not just the field under test, so a field can be demanded
 * because of its siblings.
 */
type Condition = (contract: AnyObject) => boolean;
const always: Condition = () => true;

/** Keeps a value from being absent, at least under the condition. */
const demand = (isDemanded: Condition = always, message = "required") => ({
  message,
  name: "demanded",
  // Only null, undefined and empty text count as absent. A 0 passes, so a premium of 0 satisfies
  // the demand.
  test: (value: unknown, { parent }: TestContext<AnyObject>) =>
    !isDemanded(parent) || (value !== null && value !== undefined && value !== ""),
});

/** What reads as no number, as a lone point, is none. */
const amount = () => number().transform(nanTransform).nullable().typeError("required");
const day = () => string().nullable();
const isClosed: Condition = ({ contractStatus }) => contractStatus === "CLOSED";
const noType = "Please select a contract type";
const noReference = "Please select a reference contract";

const common = {
  contractDate: day().test(demand(always, "Please select a date")),
  contractStatus: mixed<ContractStatus>()
    .oneOf(["OPEN", "CLOSED"], "required")
    .required("required"),
  enabled: mixed<boolean>(),
  marketedCropId: number(),
  notes: string().nullable(),
  underlying: mixed<{ symbol: string }>().nullable(),
};

/**
 * The quantity is tested as it was typed, before the cast to a number: "0" and "999999999" pass,
 * while "0100", "12.5" and the ten digits of "1000000000" do not. The reference contract may be
 * missing only if the context says that the crop's exchange pricing is disabled.
 */
export const CashContractSchema = object({
  ...cashContractFields,
  ...common,
  basis: cashContractFields.basis
    .typeError("required")
    .test(demand((contract) => contract.contractSubtype === "BASIS" && !isClosed(contract))),
  contractPrice: amount().test(
    demand((contract) => {
      const { contractSubtype: type } = contract;
      // A closed contract needs its price whatever its type. An open one goes without while it is
      // BASIS, MIN_MAX, MIN_MAX_AUTOMATIC or AUTOMATIC. BASIS thus trades one demand for the other
      // on closing: the basis before, the price after.
      return isClosed(contract) || !(type === "BASIS" || isPricedLater(type));
    }),
  ),
  contractSubtype: mixed<CashContractType>().nullable().test(demand(always, noType)),
  deliveryEndDate: day().test(demand()),
  deliveryStartDate: day().test(
    "order",
    "must be before delivery end date",
    (start, { options, parent }) => {
      const { deliveryEndDate: end } = parent;
      // Lines may be delivered on a single day.
      const { opened } = Object(options.context);
      // Days that are both the same as when the contract was opened pass unchecked, so a stored
      // single-day delivery can be saved again. Changing either one brings the rule back.
      const isLeft = opened?.deliveryStartDate === start && opened?.deliveryEndDate === end;
      // Compares the days as text, strictly, so equal days are refused. With a start but no end,
      // the comparison with empty text fails and the start is refused along with the missing end.
      return !start || isLeft || start < (end ?? "");
    },
  ),
  maxPrice: amount().test(demand(({ contractSubtype }) => hasPriceRange(contractSubtype))),
  minPrice: amount().test(demand(({ contractSubtype }) => hasPriceRange(contractSubtype))),
  premium: amount(),
  pricingWindowEnd: day().test(demand(({ contractSubtype }) => hasPricingWindow(contractSubtype))),
  pricingWindowStart: day().test(
    demand(({ contractSubtype }) => hasPricingWindow(contractSubtype)),
  ),
  quantity: amount().test(
    "whole",
    "required and must be less than 1000000000",
    (_, { originalValue }) => /^(0|[1-9]\d{0,8})$/.test(String(originalValue)),
  ),
  underlying: common.underlying.test(
    "reference",
    noReference,
    (underlying, { options }) =>
      Boolean(underlying) || Boolean(Object(options.context).disableExchangePricing),
  ),
});

/**
 * The type argument of mixed binds only TypeScript: at run time any subtype that is present
 * passes. Numbers have no bounds here either. The lower limit of zero and whole quantities come
 * from the input fields.
 */
export const FuturesContractSchema = object({
  ...common,
  contractPrice: amount().test(demand()),
  contractSubtype: mixed<FuturesContractType>().nullable().test(demand(always, noType)),
  expirationDate: day().test(demand()),
  quantity: amount().test(demand()),
  settlementPrice: amount().test(demand(isClosed)),
  underlying: common.underlying.test(demand(always, noReference)),
});

/**
 * The revenue impact is demanded only once the contract is closed, and it may be negative. The
 * strike price and the premium are needed from the start.
 */
export const OptionsContractSchema = object({
  ...common,
  contractSubtype: mixed<OptionsContractType>().nullable().test(demand(always, noType)),
  expirationDate: day().test(demand()),
  premium: amount().test(demand()),
  quantity: amount().test(demand()),
  revenueImpact: amount().test(demand(isClosed)),
  strikePrice: amount().test(demand()),
  underlying: common.underlying.test(demand(always, noReference)),
});
