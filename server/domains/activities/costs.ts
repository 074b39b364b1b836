/*
 * Works out what activities cost, from the price of each input and the operational cost of the
 * kind of work. Inputs are priced by product, unit and the crop year of the activity's crop, then
 * summed and added to the cost of the work. The resolvers at the end wrap these sums in a guard
 * that answers null to people without the right to read them.
 */
import { roundDecimal } from "@/lib/decimal";
import type { Resolver } from "../../domain.ts";
import type { Records } from "../../records.ts";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { findProduct } from "../products/productRecords.ts";
import { findPrice } from "../products/purchases.ts";
import type {
  ActivityRecord,
  ActivityValues,
  AppliedInput,
  InputValues,
} from "./activityRecords.ts";
import { acresOfInput, amountOfInput } from "./inputAmounts.ts";

const activityOf = ({ activity }: AppliedInput, records: Records) =>
  records.demand<ActivityValues>("Activity", activity);

/**
 * There is no price without a product and a crop year to look it up by. Null means unknown and is
 * kept apart from a price of 0.
 */
const priceOf = (input: InputValues, activity: ActivityValues, records: Records) => {
  const crop = records.get<CropValues>("Crop", activity.crop);
  const product = findProduct(records, input.product);
  if (!crop?.cropYear || !product) return null;
  return findPrice(product, crop.cropYear, input.amountUnit, records);
};

/** Whole cents, so that sums agree with their parts. */
export const costOfInput = (input: InputValues, activity: ActivityValues, records: Records) => {
  const price = priceOf(input, activity, records);
  // With a price of 0.3333 and 2 units per acre on 5 acres, the amount is 10 and the cost 3.333,
  // stored in the sum as 3.33.
  return price === null ? null : roundDecimal(price * amountOfInput(input, activity), 2);
};

/**
 * An input without a price adds 0, so this sum is a number even when nothing could be priced.
 */
export const costOfInputs = (activity: ActivityValues, records: Records) =>
  activity.inputs.reduce((sum, input) => sum + (costOfInput(input, activity, records) ?? 0), 0);

/**
 * A "TOTAL" cost is taken as it stands, whatever the acreage. Otherwise it is multiplied: 12.50 on
 * 80 acres makes 1000. Work without a known type costs 0.
 */
export const costOfWork = ({ acreage, type }: ActivityRecord, records: Records) => {
  const kind = records.get<ActivityTypeRecord>("ActivityType", type);
  const cost = kind?.operationalCost ?? 0;
  return kind?.operationalCostRate === "TOTAL" ? cost : roundDecimal(cost * acreage, 2);
};

const totalCost = (activity: ActivityRecord, records: Records) =>
  costOfInputs(activity, records) + costOfWork(activity, records);

/**
 * No acres give null, as a division by 0 would yield Infinity or NaN. The quotient is not rounded.
 */
const perAcre = (cost: number | null, acres: number) =>
  cost === null || !acres ? null : cost / acres;

/** Costs are for those who may see them. */
const guard =
  <Costly>(area: "inputs" | "is_financial", resolve: (record: Costly, visit: Visit) => unknown) =>
  (record: Costly, _: unknown, visit: Visit) =>
    may(visit.person, area, "read") ? resolve(record, visit) : null;

export const inputCosts: Record<string, Resolver> = {
  inputCostPerAcre: guard("inputs", (input: AppliedInput, { records }) => {
    // Divides by the acres of the input itself: 400 spent on 20 of 80 acres is 20 per acre.
    const activity = activityOf(input, records);
    return perAcre(costOfInput(input, activity, records), acresOfInput(input, activity));
  }),
  inputCostPerUnit: guard("inputs", (input: AppliedInput, { records }) =>
    priceOf(input, activityOf(input, records), records),
  ),
  inputCostTotal: guard("inputs", (input: AppliedInput, { records }) =>
    costOfInput(input, activityOf(input, records), records),
  ),
};

/**
 * These divide by the acreage of the whole activity, so the same 400 on 80 acres is 5 per acre
 * here. Per-acre figures of single inputs therefore need not add up to this one.
 */
export const activityCosts: Record<string, Resolver> = {
  inputCostPerAcre: guard("inputs", (activity: ActivityRecord, { records }) =>
    perAcre(costOfInputs(activity, records), activity.acreage),
  ),
  inputCostTotal: guard("inputs", (activity: ActivityRecord, { records }) =>
    costOfInputs(activity, records),
  ),
  operationalCostPerAcre: guard("is_financial", (activity: ActivityRecord, { records }) =>
    perAcre(costOfWork(activity, records), activity.acreage),
  ),
  totalCostPerAcre: guard("is_financial", (activity: ActivityRecord, { records }) =>
    perAcre(totalCost(activity, records), activity.acreage),
  ),
  totalCostTotal: guard("is_financial", (activity: ActivityRecord, { records }) =>
    totalCost(activity, records),
  ),
};
