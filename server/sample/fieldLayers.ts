// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import { fromDay, toDay } from "../calendar.ts";
import type { CropRecord } from "../domains/fields/cropRules.ts";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import { createSkyMeter } from "../simulation/land/clouds.ts";
import type { Sample } from "./sample.ts";

/** Counts days: a satellite comes by so often. */
const PASS = 8;

/** Under snow there is nothing to see. */
const isGreenSeason = (date: string) => date.slice(5) > "04-01" && date.slice(5) < "12-01";

/** The days on which a satellite took pictures, the newest first. */
function* listPasses(today: string, years: number) {
  const last = toDay(today) - 1;
  for (let day = last - (last % PASS); day > last - years * 365; day -= PASS) {
    if (isGreenSeason(fromDay(day))) yield fromDay(day);
  }
}

/** Is a percentage: pictures that show less of a field are thrown away. */
const LEAST_SEEN = 50;

/** Of each field the pictures of some seasons; of a large farm's fields the latest few. */
const plantPictures = ({ day, records, size }: Sample) => {
  const isLarge = size === "large";
  const passes = [...listPasses(day(0), isLarge ? 1 : 3)];
  const most = isLarge ? 2 : passes.length;
  for (const { id, geometry } of records.list<FieldRecord>("Field")) {
    const land = getArea(geometry);
    if (!land) continue;
    const measureSky = createSkyMeter(land);
    let count = 0;
    for (const date of passes) {
      const seen = measureSky(date);
      if (seen < LEAST_SEEN) continue;
      const details = { usable_data_coverage: seen };
      records.create("FieldLayer", { type: "satellite.leaf", field: id, date, details });
      count++;
      if (count === most) break;
    }
  }
};

const usual = {
  Corn: { average: 196, moisture: [14.8, 19.5] },
  Soybeans: { average: 57, moisture: [11.2, 13.6] },
} as const;

/** What the combine has recorded of the last three harvests. */
const plantYieldMaps = ({ day, random, records }: Sample) => {
  const thisYear = Number(day(0).slice(0, 4));
  const last = day(0).slice(5) > "11-05" ? thisYear : thisYear - 1;
  for (const [name, { average: usualYield, moisture }] of Object.entries(usual)) {
    const commodity = records.list("Commodity", { name })[0]?.id;
    const cropYear = [last - 2, last - 1, last];
    for (const crop of records.list<CropRecord>("Crop", { commodity, cropYear })) {
      if (!random.happens(0.6)) continue;
      const average = crop.yieldStoredAmount ?? usualYield * random.between(0.88, 1.12);
      const avg_moisture = random.between(moisture[0], moisture[1]);
      // Without a boundary there is nothing to draw a map of.
      if (!getArea(records.get<FieldRecord>("Field", crop.field)?.geometry)) continue;
      const date = `${crop.cropYear}-10-21`;
      records.create("FieldLayer", {
        type: "yield.512",
        created: `${date}T20:15:00.000Z`,
        updated: `${date}T20:15:00.000Z`,
        crop: crop.id,
        field: crop.field,
        date,
        details: {
          avg_yield: average,
          avg_interpolated_yield: average,
          avg_moisture,
        },
      });
    }
  }
};

export const plantFieldLayers = (sample: Sample) => {
  plantPictures(sample);
  plantYieldMaps(sample);
};
