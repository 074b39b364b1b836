import { naturalSort } from "@/lib/format/naturalSort";
import type { Records } from "../../records.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { getYield, readHarvests } from "../fields/cropYields.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import type { Commodity, StoredYield } from "../fields/yields.ts";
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
  /** In the commodity's usual unit. Until the harvest is known, as the plan expects it. */
  yield: number | null;
  /** What says the yield; nothing while it is only expected. */
  yieldRecord?: StoredYield;
}

/** All crops of a year, by the names of their fields. */
export const listGrownCrops = (year: number, leases: Leases, records: Records): GrownCrop[] => {
  const plans = records.list<MarketedCropValues>("MarketedCrop", { year });
  const planOf = ({ commodity, field }: CropRecord) =>
    plans.find((plan) => plan.commodity === commodity && plan.fields.includes(Number(field)));
  const crops = records.list<CropValues>("Crop", { cropYear: year });
  readHarvests(crops, records);
  return crops
    .map((stored) => {
      const commodity = records.demand<Commodity>("Commodity", stored.commodity);
      const field = records.demand<FieldRecord>("Field", stored.field);
      const acres = stored.acreage ?? acresOf(field);
      const plan = planOf(stored);
      const expected = plan ? plan.averageYield * acres : null;
      const harvest = getYield(stored, acres, commodity, records);
      const isKnown = harvest && (harvest.total > (expected ?? 0) || !harvest.isPartial());
      const total = isKnown ? harvest.total : expected;
      return {
        acres,
        book: blankBook(),
        commodity,
        field,
        growerYield: total === null ? null : total * leases.shareOfCrop(field.id),
        plan,
        stored,
        yield: total,
        yieldRecord: isKnown ? harvest.record : undefined,
      };
    })
    .sort((a, b) => naturalSort(a.field.name, b.field.name));
};
