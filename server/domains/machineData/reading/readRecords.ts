/*
 * Turns uploaded shapefiles into recordings of work, at most one for each field that a layer's
 * shapes fall on. readRecords keeps the layers that hold rates or yields, readLayer sorts their
 * shapes by field with the finder from openMap, and describe boils one field's rows down to a day,
 * a category and average amounts. The finder remembers the field it found last, and one finder
 * serves all layers of an upload. Failures while reading come back as a problem in words, not as a
 * rejected promise.
 */
import bbox from "@turf/bbox";
import isInside from "@turf/boolean-point-in-polygon";
import centerOfMass from "@turf/center-of-mass";
import type { Position } from "geojson";
import groupBy from "lodash-es/groupBy.js";
import mean from "lodash-es/mean.js";
import type { ActivityInputAmountUnit, ActivityTypeCategory } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Area } from "@/lib/map/geometry/overlay";
import { isDay } from "../../../calendar.ts";
import type { Recording } from "../../../simulation/machines/recordings.ts";
import type { Drawn } from "../../boundaries/reading/Drawn.ts";
import { readRow } from "../../boundaries/reading/readRow.ts";
import { type Layer, readShapefiles } from "../../boundaries/reading/readShapefiles.ts";
import { UnreadableFile } from "../../boundaries/reading/UnreadableFile.ts";
import { isCropYear } from "../../cropYear.ts";

export interface UploadedRecords {
  content: Uint8Array;
  fields: readonly { id: number; area: Area }[];
}

/** What was done on one of the farm's fields. */
export type FieldRecording = Recording & { field: number };

export type FoundRecords =
  /** Goes on after the file's name. */
  { problem: string } | { recordings: FieldRecording[] };

/** As the displays of the usual makes write them. */
const columns = {
  date: ["date", "isotime", "time", "datetime", "timestamp", "gpstime"],
  product: ["product", "productnam", "productname", "variety", "hybrid"],
  rate: ["appliedrat", "appliedrate", "rate", "seedrate", "rtapdct", "rtapdliq", "rtapdms"],
  seed: ["variety", "hybrid", "seedrate", "rtapdct"],
  solid: ["rtapdms"],
  unit: ["unit", "units", "rateunit", "rateunits"],
  yield: ["yield", "dryyield", "yldvoldr", "vryieldvol"],
};

/**
 * The keys are spelled as getUnit leaves a unit: lower case, letters only, nothing after a slash.
 * A key such as "fl oz" would never match.
 */
const units: Record<string, ActivityInputAmountUnit> = {
  floz: "FLUID_OUNCE",
  gal: "GALLON",
  ksds: "SEED_1K",
  lb: "POUND",
  lbs: "POUND",
  oz: "FLUID_OUNCE",
  pt: "PINT",
  qt: "QUART",
  seeds: "SEED",
};

type Row = ReturnType<typeof readRow>;

/** Displays write "2026-05-06T14:10:00Z" or "5/6/2026 2:10:00 PM", and tables have days of their own. */
const readDay = (row: Row) => {
  const value = row.valueOf(columns.date);
  if (value instanceof Date && !Number.isNaN(value.getTime())) {
    // toISOString writes the UTC day, so the offset is taken off first to keep the local one.
    // Midnight of May 6 at UTC+2 is 22:00 UTC on May 5; its offset of -120 minutes moves it back
    // to May 6.
    return new Date(value.getTime() - value.getTimezoneOffset() * 60_000)
      .toISOString()
      .slice(0, 10);
  }
  const text = String(value ?? "");
  // Slashed dates are read month first, so "5/6/2026 2:10:00 PM" becomes "2026-05-06". Without a
  // match year stays undefined, and the first ten characters have to be the day.
  const [, month = "", day = "", year] = /^(\d\d?)\/(\d\d?)\/(\d{4})/.exec(text) ?? [];
  const date = year
    ? [year, month.padStart(2, "0"), day.padStart(2, "0")].join("-")
    : text.slice(0, 10);
  // The clocks of some displays run ahead by decades.
  return isDay(date) && isCropYear(Number(date.slice(0, 4))) ? date : undefined;
};

const getCategory = (row: Row): ActivityTypeCategory => {
  // The order decides where a row fits more than one list: a yield next to a variety is a harvest,
  // not planting. What fits none of the lists ends up as spraying.
  if (row.has(columns.yield)) return "HARVESTING";
  if (row.has(columns.seed)) return "PLANTING";
  return row.has(columns.solid) ? "FERTILIZING" : "SPRAYING";
};

const getUnit = (row: Row, category: ActivityTypeCategory): ActivityInputAmountUnit => {
  // "Gal/ac" becomes "gal" and "fl oz" becomes "floz".
  const unit = row
    .textOf(columns.unit)
    ?.toLowerCase()
    .replace(/\/.*|[^a-z]/g, "");
  if (unit && units[unit]) return units[unit];
  // A harvest gets gallons here too, which has no effect, as describe leaves out its products.
  return category === "PLANTING" ? "SEED" : category === "FERTILIZING" ? "POUND" : "GALLON";
};

/** Where the machine turned or stood, it has recorded nothing. */
const getMean = (rows: readonly Row[], names: readonly string[]) => {
  // Missing or unreadable amounts turn into NaN, which fails the comparison just as zero does.
  // Rates of 0, 30 and 34 therefore average 32, not 21.33.
  const amounts = rows.map((row) => Number(row.textOf(names))).filter((amount) => amount > 0);
  // The mean of an empty list would be NaN, so no amounts at all give undefined.
  return amounts.length ? roundDecimal(mean(amounts), 2) : undefined;
};

const describe = (rows: readonly Row[], field: number): FieldRecording | undefined => {
  // The first row with a readable day speaks for all rows of the field: date, category and unit
  // are taken from it alone.
  const first = rows.find(readDay);
  const date = first && readDay(first);
  if (!date) return undefined;
  const category = getCategory(first);
  const unit = getUnit(first, category);
  const byProduct = groupBy(rows, (row) => row.textOf(columns.product) ?? "");
  const products = Object.entries(byProduct).flatMap(([name, some]) => {
    const amount = getMean(some, columns.rate);
    // Drops rows without a product name, which were grouped under "", and products whose rates
    // were all zero or unreadable.
    return name && amount ? [[name, amount, unit] as const] : [];
  });
  const isHarvest = category === "HARVESTING";
  return {
    category,
    date,
    field,
    key: [field, date, category].join("-"),
    products: isHarvest ? [] : products,
    yield: isHarvest ? getMean(rows, columns.yield) : undefined,
  };
};

/** Finds the field around a place. Machines stay on one for a while, so that is asked first. */
const openMap = (fields: UploadedRecords["fields"]) => {
  // The boxes are worked out once, because each shape of each layer may be held against them.
  const boxed = fields.map((field) => ({ ...field, box: bbox(field.area) }));
  // The four comparisons rule out most far-off fields before the costlier test against the outline
  // runs.
  const holds = ({ area, box }: (typeof boxed)[number], [x, y]: Position) =>
    x > box[0] && x < box[2] && y > box[1] && y < box[3] && isInside([x, y], area);
  let last: (typeof boxed)[number] | undefined;
  return ({ geometry }: Drawn) => {
    // A shape without geometry belongs to no field. Any other shape counts for one place, its
    // point or its centre of mass, so it is never split between two fields.
    if (!geometry) return undefined;
    const place =
      geometry.type === "Point"
        ? geometry.coordinates
        : centerOfMass(geometry).geometry.coordinates;
    // Outside all fields this sets last to undefined, and the next shape searches the whole list
    // again.
    if (!last || !holds(last, place)) last = boxed.find((field) => holds(field, place));
    return last?.id;
  };
};

const readLayer = ({ drawn }: Layer, findField: ReturnType<typeof openMap>) => {
  const byField = new Map<number, Row[]>();
  for (const one of drawn) {
    const field = findField(one);
    if (!field) continue;
    const rows = byField.get(field) ?? [];
    byField.set(field, rows);
    rows.push(readRow(one));
  }
  // Fields for which describe found no day vanish here, as an empty list adds nothing.
  return [...byField].flatMap(([field, rows]) => describe(rows, field) ?? []);
};

/** Somebody has to say of each what it is. */
const MOST_PRODUCTS = 200;

/**
 * Counts different names over all recordings: the same product on ten fields is one. Harvests add
 * none.
 */
const countProducts = (recordings: readonly FieldRecording[]) =>
  new Set(recordings.flatMap(({ products }) => products.map(([name]) => name))).size;

/** Tells what machines have done on the farm's fields, by the shapefiles that their displays write. */
export const readRecords = async ({ content, fields }: UploadedRecords): Promise<FoundRecords> => {
  try {
    const layers = await readShapefiles(content);
    // The first shape stands for its whole layer, and a layer with no shapes is left out.
    const isRecorded = ({ drawn: [first] }: Layer) =>
      first && readRow(first).has([...columns.rate, ...columns.yield]);
    const recorded = layers.filter(isRecorded);
    if (!recorded.length) throw new UnreadableFile("holds no rates and no yields.");
    const findField = openMap(fields);
    const recordings = recorded.flatMap((layer) => readLayer(layer, findField));
    if (!recordings.length) throw new UnreadableFile("tells of no work on your fields.");
    if (countProducts(recordings) > MOST_PRODUCTS)
      throw new UnreadableFile("names more products than machines bring out in a season.");
    return { recordings };
  } catch (error) {
    // The errors thrown above land here as well, and their messages are what the caller gets to
    // show. Anything else is logged and answered in general words.
    if (error instanceof UnreadableFile) return { problem: error.message };
    console.error(error);
    return { problem: "is damaged or of another kind: it can't be read." };
  }
};
