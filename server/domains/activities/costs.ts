import type { Resolver } from "../../domain.ts";
import type { Records } from "../../records.ts";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { findProduct } from "../products/productRecords.ts";
import { findPrice } from "../products/purchases.ts";
import {
  type ActivityRecord,
  type ActivityValues,
  type AppliedInput,
  inputsOf,
} from "./activityRecords.ts";
import { acresOfInput, amountOfInput } from "./inputAmounts.ts";

const activityOf = ({ activity }: AppliedInput, records: Records) =>
  records.demand<ActivityValues>("Activity", activity);

const priceOf = (input: AppliedInput, records: Records) => {
  const crop = records.get<CropValues>("Crop", activityOf(input, records).crop);
  const product = findProduct(records, input.product);
  if (!crop?.cropYear || !product) return null;
  return findPrice(product, crop.cropYear, input.amountUnit, records);
};

const costOfInput = (input: AppliedInput, records: Records) => {
  const price = priceOf(input, records);
  return price === null ? null : price * amountOfInput(input, activityOf(input, records));
};

const costOfInputs = (activity: ActivityRecord, records: Records) =>
  inputsOf(activity).reduce((sum, input) => sum + (costOfInput(input, records) ?? 0), 0);

const costOfWork = ({ acreage, type }: ActivityRecord, records: Records) => {
  const kind = records.get<ActivityTypeRecord>("ActivityType", type);
  const cost = kind?.operationalCost ?? 0;
  return kind?.operationalCostRate === "TOTAL" ? cost : cost * acreage;
};

const totalCost = (activity: ActivityRecord, records: Records) =>
  costOfInputs(activity, records) + costOfWork(activity, records);

const perAcre = (cost: number | null, acres: number) =>
  cost === null || !acres ? null : cost / acres;

/** Costs are for those who may see them. */
const guard =
  <Costly>(area: "inputs" | "is_financial", resolve: (record: Costly, visit: Visit) => unknown) =>
  (record: Costly, _: unknown, visit: Visit) =>
    may(visit.person, area, "read") ? resolve(record, visit) : null;

export const inputCosts: Record<string, Resolver> = {
  inputCostPerAcre: guard("inputs", (input: AppliedInput, { records }) =>
    perAcre(costOfInput(input, records), acresOfInput(input, activityOf(input, records))),
  ),
  inputCostPerUnit: guard("inputs", (input: AppliedInput, { records }) => priceOf(input, records)),
  inputCostTotal: guard("inputs", (input: AppliedInput, { records }) =>
    costOfInput(input, records),
  ),
};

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
