import type { CropRecord } from "../domains/fields/cropRules.ts";
import type { Sample } from "./sample.ts";
import { bookChores } from "./work/bookChores.ts";
import { bookIrrigation } from "./work/bookIrrigation.ts";
import { createBook } from "./work/createBook.ts";
import { createPlanner } from "./work/createPlanner.ts";
import { recordMachines } from "./work/recordMachines.ts";

const yearsKept = 3;
const largeFarm = 20_000;

/** The work on the farm's crops: of some years, and what is planned. */
export const plantActivities = (sample: Sample) => {
  const { day, records, size } = sample;
  const thisYear = Number(day(0).slice(0, 4));
  const commodities = new Map(records.list("Commodity").map(({ id, name }) => [id, String(name)]));
  const crops = records
    .list<CropRecord>("Crop")
    .filter(({ acreage, cropYear }) => acreage && Number(cropYear) > thisYear - yearsKept)
    .sort((a, b) => Number(b.cropYear) - Number(a.cropYear));

  const book = createBook(sample);
  const latest = crops.filter(({ cropYear }) => cropYear === thisYear);
  bookChores(latest, book, sample);
  bookIrrigation(latest, book, sample);

  const planSeason = createPlanner(sample);
  let count = records.list("Activity").length;
  for (const crop of crops) {
    for (const work of planSeason(crop, commodities.get(crop.commodity ?? 0) ?? "")) {
      if (size === "large" && count === largeFarm) break;
      book(...work);
      count++;
      const [, , { type }] = work;
      // From now on the farm's own books tell the day.
      if (type === "Planting") records.update("Crop", crop.id, { plantingDate: null });
    }
  }
  recordMachines(sample);
};
