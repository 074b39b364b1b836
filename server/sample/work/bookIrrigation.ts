/*
 * Books up to three finished irrigations in July of the crop's year for each crop on an irrigated
 * field. Crops without a field are passed over.
 */
import type { CropRecord } from "../../domains/fields/cropRules.ts";
import type { Sample } from "../sample.ts";
import type { Book } from "./createBook.ts";
import { createLookup } from "./createLookup.ts";

const acreInches = 0.75;

/** The pivots run three times in a dry July. */
export const bookIrrigation = (crops: CropRecord[], book: Book, sample: Sample) => {
  const { day, records, store } = sample;
  const product = createLookup(records, ["WaterProduct"])("Water");
  const fields = new Set(records.list("Field", { isIrrigated: true }).map(({ id }) => id));
  for (const crop of crops) {
    if (!crop.field || !fields.has(crop.field)) continue;
    for (const date of ["07-06", "07-15", "07-24"].map((end) => `${crop.cropYear}-${end}`)) {
      // Both are year-month-day strings, so comparing them as text compares the dates. Today's
      // date is still booked.
      if (date > day(0)) continue;
      // The amount is a total and not a rate: 80 acres take 60 acre-inches.
      const irrigation = {
        id: store.newId(),
        amount: Math.round(Number(crop.acreage) * acreInches),
        amountRate: "TOTAL" as const,
        amountUnit: "ACRE_INCH" as const,
        duration: 38,
        durationUnit: "HOUR" as const,
        product,
      };
      book(crop, date, { type: "Irrigating", who: ["Marcus"] }, { irrigation, status: "DONE" });
    }
  }
};
