/*
 * Books a fixed list of chores on several crops, then one finished spraying on a spot in the first
 * crop's field. Everything goes through the given `book` function, and the last argument of each
 * call replaces values that it would otherwise fill in from the crop or the date.
 */
import centerOfMass from "@turf/center-of-mass";
import turfCircle from "@turf/circle";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import type { CropRecord } from "../../domains/fields/cropRules.ts";
import type { FieldRecord } from "../../domains/fields/fieldRules.ts";
import type { Sample } from "../sample.ts";
import type { Book } from "./createBook.ts";
import { photographWork } from "./photographWork.ts";

/** What comes up at any time of the year, in days from today. */
const chores = [
  { type: "Soil sampling", days: -6, who: ["Marcus"], notes: "Grid of 2.5 acres, 6 inches deep" },
  { type: "Other", days: -2, who: ["Ana"], notes: "Clear the branches out of the waterway" },
  { type: "Scouting", days: 0, who: ["Ana", "Tyler"], notes: "" },
  { type: "Other", days: 3, who: ["Tyler"], notes: "Check the tile outlet at the creek" },
  { type: "Tilling", days: 8, who: ["Carl"], notes: "Only where the combine left ruts" },
  { type: "Scouting", days: 15, who: ["Ruth"], notes: "" },
];

/** The part of a field around its middle. */
const drawSpot = ({ geometry }: FieldRecord) => {
  if (!geometry) throw new Error("No field to draw on");
  const centroid = centerOfMass(geometry).geometry;
  const radius = 75;
  // The spot is a polygon of about 4.4 acres. Its centre and radius are kept beside it in the
  // properties, because the polygon's points don't state them.
  const { geometry: spot } = turfCircle(centroid, radius, { units: "meters" });
  return {
    acreage: calculateAcreage(spot),
    geometry: spot,
    geometricCircumference: {
      type: "Feature",
      geometry: spot,
      properties: { centroid, radius },
    },
  };
};

/** Assigned work, some of it late, and a patch of thistles. */
export const bookChores = (crops: CropRecord[], book: Book, sample: Sample) => {
  const { day, records } = sample;
  for (const [index, { days, notes, type, who }] of chores.entries()) {
    // The six chores take crops 0, 3, 6, 9, 12 and 15, so at least 16 crops are needed; a missing
    // one makes `book` throw. The status is fixed to PLANNED, which is why chores from past days
    // show up as late.
    book(
      crops[index * 3],
      day(days),
      { type, who },
      { isWorkOrder: true, notes, status: "PLANNED" },
    );
  }
  const [crop] = crops;
  // The acreage of the spot replaces that of the whole crop.
  book(
    crop,
    day(-20),
    { inputs: [["Glyphosate 5.4", 32, "FLUID_OUNCE"]], type: "Spraying", who: ["Tyler"] },
    {
      ...drawSpot(records.demand("Field", crop.field)),
      images: [photographWork(sample, "leaf"), photographWork(sample, "rows")],
      notes: "Thistles around the old well",
      status: "DONE",
    },
  );
};
