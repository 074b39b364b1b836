import type { CreateProductPurchaseInput } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Resolver } from "../../domain.ts";
import type { Records, Stored } from "../../records.ts";
import { demandPresent, demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { isCropYear } from "../cropYear.ts";
import { convertAmount, isMeasuredIn, type Measured } from "./amounts.ts";
import { findProduct, measureProduct, type ProductRecord } from "./productRecords.ts";
import { noteProductUse } from "./productUses.ts";

/** A purchase as it is kept: the cost as it was entered. */
export type PurchaseValues = Omit<CreateProductPurchaseInput, "amount" | "date" | "vendor"> & {
  /** The amount is below 0 where goods went back. */
  amountTotal: number;
  date: string;
  vendor: { name: string };
};

export type PurchaseRecord = Stored<PurchaseValues>;

const check = (purchase: PurchaseValues, { records }: Visit) => {
  const { amountTotal, amountUnit, cost, cropYear } = purchase;
  const product = findProduct(records, purchase.product);
  demandValid({
    amount: amountTotal !== 0,
    amountUnit: !product || isMeasuredIn(measureProduct(product, records), amountUnit),
    cost: cost > 0,
    cropYear: isCropYear(cropYear),
  });
  demandPresent({ product: product !== undefined });
};

/** Checks and completes what is about to be stored of a purchase. The whole purchase is sent each time. */
export const savePurchase = (
  { amount, date, vendor, ...sent }: CreateProductPurchaseInput,
  visit: Visit,
): PurchaseValues => {
  const purchase = {
    ...sent,
    amountTotal: amount,
    date: String(date).slice(0, 10),
    vendor: { name: vendor?.trim() ?? "" },
  };
  check(purchase, visit);
  noteProductUse(visit.records, [purchase.product], purchase.cropYear);
  return purchase;
};

/** What was paid, or came back for returned goods: whole cents, so that sums agree with their parts. */
const costOf = ({ amountTotal, cost, costRate }: PurchaseValues) =>
  costRate === "PER_UNIT" ? roundDecimal(cost * Math.abs(amountTotal), 2) : cost;

/** Returned goods take their money out of the sum again. */
export const sumPurchases = (
  purchases: readonly PurchaseValues[],
  unit: string,
  measured: Measured,
) => {
  const sum = { amount: 0, cost: 0 };
  for (const purchase of purchases) {
    sum.amount += convertAmount(purchase.amountTotal, purchase.amountUnit, unit, measured);
    sum.cost += Math.sign(purchase.amountTotal) * costOf(purchase);
  }
  return sum;
};

/** A year's work asks for the same few prices thousands of times. A change gives a product new lists. */
const knownPrices = new WeakMap<readonly PurchaseRecord[], Map<string, number | null>>();

/** What the farm has paid for one unit of a product in a crop year, or nothing if it bought none. */
export const findPrice = (
  product: ProductRecord,
  cropYear: number,
  unit: string,
  records: Records,
) => {
  const purchases = records.related<PurchaseValues>("ProductPurchase", "product", product.id);
  const prices = knownPrices.get(purchases) ?? new Map<string, number | null>();
  knownPrices.set(purchases, prices);
  const key = `${cropYear} ${unit}`;
  const known = prices.get(key);
  if (known !== undefined) return known;
  const ofYear = purchases.filter((purchase) => purchase.cropYear === cropYear);
  const { amount, cost } = sumPurchases(ofYear, unit, measureProduct(product, records));
  const price = amount > 0 ? cost / amount : null;
  prices.set(key, price);
  return price;
};

export const purchaseResolvers: Record<string, Resolver> = {
  costPerUnit: ({ amountTotal, cost, costRate }) =>
    costRate === "PER_UNIT" ? cost : cost / Math.abs(amountTotal),
  costTotal: costOf,
};
