/*
 * Writes the crop records of the fields, year by year. For a field with a geometry, getCropIn
 * names the crop from the field's centre and the year, and the planter adds dates, yield and
 * status from the habits table. Two fields are left out this year and then planted by hand, each
 * with two crops. Fields and commodities must exist before this runs.
 */
import bbox from "@turf/bbox";
import bboxPolygon from "@turf/bbox-polygon";
import centerOfMass from "@turf/center-of-mass";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { getIntersection } from "@/lib/map/geometry/overlay";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import { getCropIn } from "../simulation/land/cropHistory.ts";
import type { Sample } from "./sample.ts";

/**
 * Days are written as month and day, and get the crop's year in front.
 */
interface Habit {
  /** The last day of planting, and the first by which all is harvested. */
  planted: string;
  harvested: string;
  /** What an acre yields in a usual year. */
  yields: readonly [least: number, most: number];
  unit: string;
}

/**
 * A crop that is missing here is still planted, but without planting date and yield.
 */
const habits: Partial<Record<string, Habit>> = {
  Corn: { planted: "05-14", harvested: "10-30", yields: [168, 226], unit: "BUSHEL" },
  Soybeans: { planted: "05-27", harvested: "10-14", yields: [46, 68], unit: "BUSHEL" },
  Oats: { planted: "04-15", harvested: "07-28", yields: [66, 97], unit: "BUSHEL" },
  Alfalfa: { planted: "04-24", harvested: "09-12", yields: [2.1, 3.6], unit: "TON" },
};

/** Fields where two crops share the land this year. */
const shared = ["The Half", "Skunk Flats"];

/** The part of a field between two shares of its width. */
const cutStrip = ({ geometry }: FieldRecord, from: number, to: number) => {
  const [west, south, east, north] = bbox(geometry ?? { type: "Point", coordinates: [] });
  // Shares run along the bounding box, from west to east: between -93.46 and -93.44, a share of
  // 0.56 lies at -93.4488. The acreage is measured on the cut piece, so it needn't be 56% of the
  // field.
  const [left, right] = [from, to].map((share) => west + share * (east - west));
  const strip = getIntersection(geometry, bboxPolygon([left, south, right, north]));
  return { acreage: calculateAcreage(strip), geometry: strip?.geometry };
};

const createPlanter = ({ records, random, day }: Sample) => {
  const commodities = new Map(records.list("Commodity").map(({ id, name }) => [name, id]));
  const today = day(0);
  const thisYear = Number(today.slice(0, 4));

  const describeWork = (name: string, year: number) => {
    const habit = habits[name];
    if (!habit) return {};
    // A date without a time is read as UTC, so the day is moved and printed in UTC too; local time
    // could shift it by one.
    const planted = new Date(`${year}-${habit.planted}`);
    planted.setUTCDate(planted.getUTCDate() - random.whole(0, 18));
    const plantingDate = planted.toISOString().slice(0, 10);
    // Drawn even if the harvest is still ahead; the next line decides whether it is kept.
    const amount = Math.round(random.between(...habit.yields) * 10) / 10;
    // Dates in this form sort as text. After harvest about seven crops in ten have a yield.
    const isWeighed = `${year}-${habit.harvested}` < today && random.happens(0.7);
    return {
      plantingDate: plantingDate <= today ? plantingDate : null,
      ...(isWeighed && {
        yieldStoredAmount: amount,
        yieldStoredRate: "PER_ACRE",
        yieldStoredUnit: habit.unit,
      }),
    };
  };

  // What the area holds replaces the field's acreage, and may add a geometry of its own. In 2024,
  // crops up to 2020 would be historical.
  return (field: FieldRecord, name: string, cropYear: number, area: object = {}) =>
    records.create("Crop", {
      acreage: field.acreage,
      ...area,
      ...describeWork(name, cropYear),
      commodity: commodities.get(name),
      cropYear,
      field: field.id,
      status: cropYear < thisYear - 3 ? "HISTORICAL" : "CONFIRMED",
    });
};

/** What grew on the fields for some years, and for a few what will grow next. */
export const plantCrops = (sample: Sample) => {
  const { records, random, day, size } = sample;
  const thisYear = Number(day(0).slice(0, 4));
  const firstYear = thisYear - (size === "large" ? 2 : 5);
  const plant = createPlanter(sample);

  for (const field of records.list<FieldRecord>("Field")) {
    // A field with only a point passes, as a point has a centre too.
    if (!field.geometry) continue;
    const place = centerOfMass(field.geometry).geometry.coordinates;
    // Drawn once for each field: about three in ten already have a crop for next year.
    const lastYear = thisYear + (random.happens(0.3) ? 1 : 0);
    for (let year = firstYear; year <= lastYear; year++) {
      if (year === thisYear && shared.includes(field.name ?? "")) continue;
      plant(field, getCropIn(place, year), year);
    }
  }

  // Both fields must exist by these names. The first strip ends where the second begins, so they
  // neither overlap nor leave a gap.
  const [half, flats] = shared.map((name) => records.list<FieldRecord>("Field", { name })[0]);
  plant(half, "Corn", thisYear, cutStrip(half, 0, 0.56));
  plant(half, "Soybeans", thisYear, cutStrip(half, 0.56, 1));
  plant(flats, "Corn", thisYear, cutStrip(flats, 0, 0.8));
  // Nobody has drawn where the oats stand.
  plant(flats, "Oats", thisYear, { acreage: 15, geometry: null });
};
