/*
 * Turns books kept in cents into the nested result in dollars that a query for profit and loss
 * returns. describeGroup is the way in for a group: it adds the group up with bookOf, derives one
 * size from acres and yield, and hands both to the functions for costs, earnings and single
 * fields. Every amount of money passes through figuresOf, which gives the total, the part per acre
 * and the part per unit. The books are only read here, so they have to be complete before a group
 * is described.
 */
import sumBy from "lodash-es/sumBy.js";
import { roundDecimal } from "@/lib/decimal";
import {
  type Book,
  costIn,
  type Expense,
  expenses,
  isBlank,
  type Revenue,
  revenue,
  revenueIn,
} from "./book.ts";
import type { IdleLand } from "./bookLand.ts";
import { bookOf, type CropGroup } from "./cropGroups.ts";
import type { GrownCrop } from "./grownCrops.ts";

/** By what money is divided. */
interface Size {
  /**
   * Acres of 0 are allowed and make the figures per acre null.
   */
  acres: number;
  /** What the farm keeps of the yield. */
  units?: number | null;
}

/**
 * A divisor of null, undefined or 0 gives null instead of Infinity, so "unknown" stays apart from
 * a real 0. A cost of 1,545.45 over 18,000 units, to 4 places, is 0.0859.
 */
const divide = (amount: number | null, by: number | null | undefined, places: number) =>
  amount === null || !by ? null : roundDecimal(amount / by, places);

const figuresOf = (cents: number, { acres, units }: Size) => ({
  perAcre: divide(cents / 100, acres, 2),
  perUnit: divide(cents / 100, units, 4),
  total: cents / 100,
});

const describeCost = (cents: number, size: Size) => {
  const { perAcre, perUnit, total } = figuresOf(cents, size);
  return { costPerAcre: perAcre, costPerUnit: perUnit, costTotal: total };
};

const describeRevenue = (cents: number, size: Size) => {
  const { perAcre, perUnit, total } = figuresOf(cents, size);
  return { revenuePerAcre: perAcre, revenuePerUnit: perUnit, revenueTotal: total };
};

/**
 * Profit is divided on its own, not taken from the rounded figures beside it, so these may differ
 * by a cent. On 3 acres, a cost of $1 and revenue of $2 give 0.33 and 0.67 per acre, but a profit
 * of 0.33.
 */
export const describeResult = (cost: number, earned: number, size: Size) => {
  const profit = figuresOf(earned - cost, size);
  return {
    ...describeCost(cost, size),
    ...describeRevenue(earned, size),
    profitPerAcre: profit.perAcre,
    profitPerUnit: profit.perUnit,
    profitTotal: profit.total,
  };
};

/** Few farms have any of these, so they are named only where there is something to tell. */
const rare: (keyof Book)[] = ["land_revenue", "water"];

/**
 * The order of the names is the order of the result. A category at 0 stays in the list unless it
 * is rare.
 */
const listCategories = <Name extends keyof Book>(names: Record<Name, string>, book: Book) =>
  (Object.keys(names) as Name[])
    .filter((id) => book[id] || !rare.includes(id))
    .map((id) => ({ cents: book[id], id, name: names[id] }));

/**
 * Each share is rounded alone, so a list of them need not add up to exactly 100. A total of 0
 * gives 0 rather than NaN.
 */
const percentOf = (cents: number, total: number) =>
  total ? roundDecimal((100 * cents) / total, 1) : 0;

const describeExpenses = (book: Book, size: Size) => {
  const total = costIn(book);
  return {
    ...describeCost(total, size),
    categories: listCategories<Expense>(expenses, book).map(({ cents, ...category }) => ({
      ...category,
      ...describeCost(cents, size),
      costPercentOfTotal: percentOf(cents, total),
    })),
  };
};

const describeEarnings = (book: Book, size: Size) => {
  const total = revenueIn(book);
  return {
    ...describeRevenue(total, size),
    categories: listCategories<Revenue>(revenue, book).map(({ cents, ...category }) => ({
      ...category,
      ...describeRevenue(cents, size),
      revenuePercentOfTotal: percentOf(cents, total),
    })),
  };
};

const describeFieldCrop = ({
  acres,
  book,
  growerYield,
  stored,
  yieldRecord,
  ...crop
}: GrownCrop) => ({
  ...describeResult(costIn(book), revenueIn(book), { acres, units: growerYield }),
  id: stored.id,
  acreage: acres,
  field: crop.field.id,
  growerYieldPerAcre: divide(growerYield, acres, 4),
  growerYieldTotal: growerYield,
  yieldPerAcre: divide(crop.yield, acres, 4),
  yieldStoredAmount: yieldRecord?.yieldStoredAmount,
  yieldStoredRate: yieldRecord?.yieldStoredRate,
  yieldStoredUnit: yieldRecord?.yieldStoredUnit,
  yieldTotal: crop.yield,
  yieldUnit: crop.commodity.defaultYieldUnit,
});

const describeIdleLand = ({ acres, book, field }: IdleLand) => ({
  ...describeResult(costIn(book), revenueIn(book), { acres }),
  acreage: acres,
  field: field?.id,
  yieldPerAcre: null,
});

/** Crops without a yield don't lower the average. */
const sumYields = (crops: readonly GrownCrop[]) => {
  // The acres of crops without a yield are left out together with the crops: 18,000 bushels from
  // 100 acres stay 180 per acre, whatever else is still unknown.
  const harvested = crops.filter((crop) => crop.yield !== null);
  if (!harvested.length) return {};
  const acres = sumBy(harvested, "acres");
  const total = sumBy(harvested, (crop) => crop.yield ?? 0);
  const growerTotal = sumBy(harvested, (crop) => crop.growerYield ?? 0);
  return {
    growerYieldPerAcre: divide(growerTotal, acres, 4),
    growerYieldTotal: roundDecimal(growerTotal, 4),
    yieldPerAcre: divide(total, acres, 4),
    yieldTotal: roundDecimal(total, 4),
  };
};

export const describeGroup = (group: CropGroup, year: number) => {
  const { book, commodity, crops, idleLand = [], name, plan } = group;
  const total = bookOf(group);
  const acres = sumBy([...crops, ...idleLand], "acres");
  const yields = sumYields(crops);
  // The average is stretched over all acres, because the costs include crops without a yield. With
  // 32,800 units on 220 acres it is 149.0909, which gives back 32,799.998 units. Without any yield
  // it is 0, and the figures per unit become null.
  const size = { acres, units: (yields.growerYieldPerAcre ?? 0) * acres };
  return {
    ...describeResult(costIn(total), revenueIn(total), size),
    ...yields,
    acreage: roundDecimal(acres, 2),
    commodity: commodity.id,
    cropYear: year,
    expenses: describeExpenses(total, size),
    fieldCrops: crops.map(describeFieldCrop),
    /** What no crop on a field has cost or earned. */
    others: [...idleLand, ...(isBlank(book) ? [] : [{ acres: 0, book, field: null }])].map(
      describeIdleLand,
    ),
    marketedCrop: plan?.id,
    name,
    revenue: describeEarnings(total, size),
  };
};
