/*
 * Sums up, product by product, what a farm bought for a crop year and how much of it was applied.
 * Purchases and the inputs of finished work are each grouped by product, and planned inputs only
 * add products to the list. The filters then drop products, and summarize brings both amounts to
 * one unit. The right to read inputs is demanded before any record is touched.
 */
import type {
  ActivityStatus,
  QueryGetProductPurchaseSummaryArgs,
} from "@/collection/graphql/generated";
import { between, type Records } from "../../records.ts";
import { demandRight } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import { type ActivityValues, type AppliedInput, inputsOf } from "../activities/activityRecords.ts";
import { amountOfInput } from "../activities/inputAmounts.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { convertAmount } from "./amounts.ts";
import { findProduct, measureProduct, type ProductRecord } from "./productRecords.ts";
import { type PurchaseRecord, type PurchaseValues, sumPurchases } from "./purchases.ts";

type Filters = QueryGetProductPurchaseSummaryArgs;

/** What the work of a crop year has used up or is to use, one day after the other. */
const listInputs = (records: Records, cropYear: number) => {
  // Work belongs to a crop year only by way of its crops, so these are looked up first.
  const crops = records.list<CropValues>("Crop", { cropYear }).map(({ id }) => id);
  // Dates are compared as text, which fits the order of days for dates like "2025-04-01".
  // Filtering keeps this order, so the first input of a product comes from its earliest work, and
  // summarize relies on that for the unit.
  const activities = records
    .relatedToAny<ActivityValues>("Activity", "crop", crops)
    .sort((a, b) => (a.date < b.date ? -1 : Number(a.date > b.date)));
  const inputsIn = (wanted: ActivityStatus) =>
    activities.filter(({ status }) => status === wanted).flatMap(inputsOf);
  return { applied: inputsIn("DONE"), planned: inputsIn("PLANNED") };
};

const groupByProduct = <Item extends { product: number }>(items: readonly Item[]) => {
  const groups = new Map<number, Item[]>();
  for (const item of items) {
    const group = groups.get(item.product);
    if (group) group.push(item);
    else groups.set(item.product, [item]);
  }
  return groups;
};

/**
 * A missing or empty list filters nothing. For restrictedUse, false is a wish of its own, so the
 * type is tested and not the truth; products that say nothing about it count as unrestricted.
 */
const isWanted = (product: ProductRecord, { commodities, productTypes, restrictedUse }: Filters) =>
  (!commodities?.length || commodities.includes(product.commodity ?? 0)) &&
  (!productTypes?.length || productTypes.includes(product.type)) &&
  (typeof restrictedUse !== "boolean" || (product.restrictedUse ?? false) === restrictedUse);

/**
 * One purchase within the dates is enough, and the summary then still covers all purchases of the
 * crop year. Once a date is given, products without purchases drop out.
 */
const isBoughtWithin = (
  purchases: readonly PurchaseRecord[],
  { purchaseStartDate: start, purchaseEndDate: end }: Filters,
) => (!start && !end) || purchases.some(({ date }) => between(start, end)(date));

/**
 * Sorts a copy, as the same list is handed out in the answer. Of several purchases on the last
 * day, the one listed last wins.
 */
const findLatest = (purchases: readonly PurchaseRecord[]) =>
  [...purchases].sort((a, b) => a.date.localeCompare(b.date)).at(-1);

const round = (amount: number) => Math.round(amount * 1e4) / 1e4;

/**
 * Both amounts in the unit that the product was last bought in, so that one can be taken from the other.
 * A product that is only planned has neither.
 */
const summarize = (
  product: ProductRecord,
  purchases: PurchaseRecord[],
  activityInputs: AppliedInput[],
  records: Records,
) => {
  const measured = measureProduct(product, records);
  const latest = findLatest(purchases);
  const unit = latest?.amountUnit ?? activityInputs.at(0)?.amountUnit ?? "";
  const bought = latest && sumPurchases(purchases, unit, measured);
  // With gallons as the unit, 64 fluid ounces add 64 * 1 / 128 = 0.5. An amount in a unit the
  // product is no longer measured in adds 0.
  const applied = activityInputs.reduce((sum, input) => {
    const amount = amountOfInput(input, records.demand<ActivityValues>("Activity", input.activity));
    return sum + convertAmount(amount, input.amountUnit, unit, measured);
  }, 0);
  return {
    activityInputs,
    amountAppliedTotal: activityInputs.length ? round(applied) : null,
    amountAppliedUnit: activityInputs.length ? unit : null,
    amountPurchasedTotal: bought && round(bought.amount),
    amountPurchasedUnit: bought && unit,
    costPerUnit: bought?.amount ? bought.cost / bought.amount : null,
    costTotal: bought?.cost,
    lastPurchaseDate: latest?.date,
    product: product.id,
    purchases,
  };
};

export const getProductPurchaseSummary = (_: unknown, args: Filters, visit: Visit) => {
  demandRight(visit.person, "inputs", "read");
  const { records } = visit;
  const { products, year } = args;
  const bought = groupByProduct(
    records.list<PurchaseValues>("ProductPurchase", { cropYear: year }),
  );
  const inputs = listInputs(records, year);
  const applied = groupByProduct(inputs.applied);
  const planned = inputs.planned.map(({ product }) => product);
  return [...new Set([...bought.keys(), ...applied.keys(), ...planned])]
    .filter((id) => !products?.length || products.includes(id))
    .flatMap((id) => {
      const product = findProduct(records, id);
      const purchases = bought.get(id) ?? [];
      if (!product || !isWanted(product, args) || !isBoughtWithin(purchases, args)) return [];
      return summarize(product, purchases, applied.get(id) ?? [], records);
    });
};
