import { naturalSort } from "@/lib/format/naturalSort";
import type { Records } from "../../records.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import { type Commodity, computeYield } from "../fields/yields.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../marketing/cropRecords.ts";
import { type Book, blankBook } from "./book.ts";
import type { Leases } from "./leases.ts";

/** What grows on a field in the year, and what it has cost and earned so far. */
export interface GrownCrop {
  acres: number;
  book: Book;
  commodity: Commodity;
  field: FieldRecord;
  /** What the farm keeps of the yield. */
  growerYield: number | null;
  /** The marketing plan by which it is sold. */
  plan?: MarketedCropRecord;
  stored: CropRecord;
  /** In the commodity's usual unit. Until one is entered, as the plan expects it. */
  yield: number | null;
}

/** All crops of a year, by the names of their fields. */
export const listGrownCrops = (year: number, leases: Leases, records: Records): GrownCrop[] => {
  const plans = records.list<MarketedCropValues>("MarketedCrop", { year });
  const planOf = ({ commodity, field }: CropRecord) =>
    plans.find((plan) => plan.commodity === commodity && plan.fields.includes(Number(field)));
  return records
    .list<CropValues>("Crop", { cropYear: year })
    .map((stored) => {
      const commodity = records.demand<Commodity>("Commodity", stored.commodity);
      const field = records.demand<FieldRecord>("Field", stored.field);
      const acres = stored.acreage ?? acresOf(field);
      const plan = planOf(stored);
      const entered = computeYield(stored, acres, commodity)?.total;
      const total = entered ?? (plan ? plan.averageYield * acres : null);
      return {
        acres,
        book: blankBook(),
        commodity,
        field,
        growerYield: total === null ? null : total * leases.shareOfCrop(field.id),
        plan,
        stored,
        yield: total,
      };
    })
    .sort((a, b) => naturalSort(a.field.name, b.field.name));
};
