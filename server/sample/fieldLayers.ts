// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { CropRecord } from "../domains/fields/cropRules.ts";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import type { Sample } from "./sample.ts";

/** Under snow there is nothing to see. */
const isGreenSeason = (date: string) => date.slice(5) > "04-01" && date.slice(5) < "12-01";

/** The latest days on which the sky was clear, the newest first. */
const findClearDays = (day: Sample["day"], count: number) => {
  const days: string[] = [];
  for (let ago = 4; days.length < count; ago += 11) {
    const date = day(-ago);
    if (isGreenSeason(date)) days.push(date);
  }
  return days;
};

/** Satellite pictures of every field, and yield maps of the last two harvests. */
export const plantFieldLayers = ({ records, random, day, size }: Sample) => {
  const clearDays = findClearDays(day, size === "large" ? 2 : 9);
  const thisYear = Number(day(0).slice(0, 4));
  for (const { id, geometry } of records.list<FieldRecord>("Field")) {
    if (!getArea(geometry)) continue;
    for (const date of clearDays) {
      const details = { usable_data_coverage: random.happens(0.8) ? 100 : random.whole(62, 89) };
      records.create("FieldLayer", { type: "satellite.leaf", field: id, date, details });
    }
  }

  const harvests =
    day(0).slice(5) > "11-05" ? [thisYear - 1, thisYear] : [thisYear - 2, thisYear - 1];
  const maps = [
    { name: "Corn", usual: 196, moisture: [14.8, 19.5] },
    { name: "Soybeans", usual: 57, moisture: [11.2, 13.6] },
  ] as const;
  for (const {
    name,
    usual,
    moisture: [driest, wettest],
  } of maps) {
    const commodity = records.list("Commodity", { name })[0]?.id;
    for (const crop of records.list<CropRecord>("Crop", { commodity, cropYear: harvests })) {
      if (!random.happens(0.6)) continue;
      const average = crop.yieldStoredAmount ?? usual * random.between(0.88, 1.12);
      records.create("FieldLayer", {
        type: "yield.512",
        crop: crop.id,
        field: crop.field,
        date: `${crop.cropYear}-10-21`,
        details: {
          avg_yield: average,
          avg_interpolated_yield: average,
          avg_moisture: random.between(driest, wettest),
          max_interpolated_yield: average * 1.24,
          min_interpolated_yield: average * 0.52,
        },
      });
    }
  }
};
