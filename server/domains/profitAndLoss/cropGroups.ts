import groupBy from "lodash-es/groupBy.js";
import type { Records } from "../../records.ts";
import type { Commodity } from "../fields/yields.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../marketing/cropRecords.ts";
import { type Book, blankBook, type Expense, type Revenue } from "./book.ts";
import type { IdleField } from "./bookLand.ts";
import { shareOut } from "./cents.ts";
import type { GrownCrop } from "./grownCrops.ts";

/** The crops that one marketing plan sells, or those of one commodity that are in none. */
export interface CropGroup {
  /** What a plan without any crop on a field has cost and earned. */
  book: Book;
  commodity: Commodity;
  crops: GrownCrop[];
  /** Only land without crops has any. */
  idleFields?: readonly IdleField[];
  name: string;
  plan?: MarketedCropRecord;
}

export const groupCrops = (crops: readonly GrownCrop[], year: number, records: Records) => {
  const planned = records.list<MarketedCropValues>("MarketedCrop", { year }).map(
    (plan): CropGroup => ({
      book: blankBook(),
      commodity: records.demand<Commodity>("Commodity", plan.commodity),
      crops: crops.filter((crop) => crop.plan === plan),
      name: plan.name,
      plan,
    }),
  );
  const others = crops.filter(({ plan }) => !plan);
  const unplanned = Object.values(groupBy(others, ({ commodity }) => commodity.id)).map(
    (group): CropGroup => ({
      book: blankBook(),
      commodity: group[0].commodity,
      crops: group,
      name: group[0].commodity.name,
    }),
  );
  return [...planned, ...unplanned];
};

/** Shares money out to crops by their acres, or by another measure. */
export const bookOnCrops = (
  crops: readonly GrownCrop[],
  category: Expense | Revenue,
  cents: number,
  weigh = ({ acres }: GrownCrop) => acres,
) => {
  const shares = shareOut(cents, crops.map(weigh));
  for (const [index, { book }] of crops.entries()) book[category] += shares[index];
};
