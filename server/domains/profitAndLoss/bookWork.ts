/*
 * Books finished activities on the crops they were done for. Work goes to operational_costs and
 * each input to the expense of its product's type, both reduced to the share that leases gives for
 * the field and expense. Amounts are added to each crop's book in place, so a second run would
 * count them twice.
 */
import type { Records } from "../../records.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import { costOfInput, costOfWork } from "../activities/costs.ts";
import { findProduct } from "../products/productRecords.ts";
import type { Expense } from "./book.ts";
import { toCents } from "./cents.ts";
import type { GrownCrop } from "./grownCrops.ts";
import type { Leases } from "./leases.ts";

const expenseOf = {
  CHEMICAL: "chemical",
  FERTILIZER: "fertilizer",
  SEED: "seed",
  WATER: "water",
} as const;

/** Books the farm's part of all work that is done, and of what was applied, at what was paid for it. */
export const bookWork = (crops: readonly GrownCrop[], leases: Leases, records: Records) => {
  const works = crops.flatMap((crop) =>
    records
      .related<ActivityValues>("Activity", "crop", crop.stored.id)
      .map((activity) => ({ activity, crop })),
  );
  for (const { activity, crop } of works) {
    if (activity.status !== "DONE") continue;
    const book = (expense: Expense, dollars: number) => {
      // With a share of 0.5, 100 dollars are booked as toCents(50).
      crop.book[expense] += toCents(dollars * leases.shareOfCost(crop.field.id, expense));
    };
    book("operational_costs", costOfWork(activity, records));
    for (const input of activity.inputs) {
      const product = findProduct(records, input.product);
      // An input whose product is not found is left out, and one without a known cost adds 0.
      if (product) book(expenseOf[product.type], costOfInput(input, activity, records) ?? 0);
    }
  }
};
