import groupBy from "lodash-es/groupBy.js";
import uniq from "lodash-es/uniq.js";
import type { Records } from "../../records.ts";
import type { Commodity } from "../fields/yields.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../marketing/cropRecords.ts";
import { addUp, type Book, blankBook, type Expense, type Revenue } from "./book.ts";
import type { IdleLand } from "./bookLand.ts";
import { shareOut } from "./cents.ts";
import type { GrownCrop } from "./grownCrops.ts";
import { listLooseContracts } from "./looseContracts.ts";

/** The crops that one marketing plan sells, or those of one commodity that are in none. */
export interface CropGroup {
  /** What was spent and earned without any field that could bear it. */
  book: Book;
  commodity: Commodity;
  crops: readonly GrownCrop[];
  /** Only the group of land without crops has any. */
  idleLand?: readonly IdleLand[];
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
  const groupUnplanned = (commodity: Commodity, group: readonly GrownCrop[]): CropGroup => ({
    book: blankBook(),
    commodity,
    crops: group,
    name: commodity.name,
  });
  const others = crops.filter(({ plan }) => !plan);
  const groups = [
    ...planned,
    ...Object.values(groupBy(others, ({ commodity }) => commodity.id)).map((group) =>
      groupUnplanned(group[0].commodity, group),
    ),
  ];
  // A farm also sells old grain from its bins, and that of fields which it has given up since.
  const sold = uniq(listLooseContracts(year, records).map(({ commodity }) => commodity));
  const absent = sold.filter((id) => !groups.some(({ commodity }) => commodity.id === id));
  return [
    ...groups,
    ...absent.map((id) => groupUnplanned(records.demand<Commodity>("Commodity", id), [])),
  ];
};

/** All that a group has cost and earned. */
export const bookOf = ({ book, crops, idleLand = [] }: CropGroup) =>
  addUp([book, ...[...crops, ...idleLand].map((bearer) => bearer.book)]);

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
