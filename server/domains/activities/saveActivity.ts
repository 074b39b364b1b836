/*
 * Prepares an activity for storage, whether it is new or a change to an earlier one. Emptied
 * fields are first turned into their blank values, then what was sent is checked against the
 * records, and product use is noted for the crop's year. Only after that are acreage, field, input
 * ids and irrigation filled in. For a change, the result holds what was sent plus these derived
 * values, not the whole activity.
 */
import type { Records } from "../../records.ts";
import { demandPresent, demandValid, invalid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import type { CropRecord } from "../fields/cropRules.ts";
import { acresOf, type FieldValues } from "../fields/fieldRules.ts";
import { isCircle, isShape } from "../fields/shapes.ts";
import { isMeasuredIn } from "../products/amounts.ts";
import { findProduct, measureProduct } from "../products/productRecords.ts";
import { noteProductUse } from "../products/productUses.ts";
import type { ActivityRecord, ActivityValues, InputValues } from "./activityRecords.ts";

/** What a new activity has unless it says otherwise, and what an emptied field goes back to. */
export const blankActivity = {
  geometry: null,
  geometricCircumference: null,
  images: [],
  implements: [],
  inputs: [],
  irrigation: null,
  isAAR: false,
  isMachineData: false,
  isWorkOrder: false,
  machineDataProviders: null,
  notes: "",
  people: [],
  recordings: [],
  tractors: [],
  type: null,
} satisfies Partial<ActivityValues>;

type Sent = Partial<ActivityValues>;

/**
 * An area and its unit must come together: 40 without a unit fails, and so does a unit without an
 * area. An unknown product passes here because the presence check in the caller reports it.
 */
const isInput = (input: InputValues, records: Records) => {
  const { amount, amountUnit, area, areaUnit } = input;
  const product = findProduct(records, input.product);
  return (
    (!product || isMeasuredIn(measureProduct(product, records), amountUnit)) &&
    amount >= 0 &&
    amount <= 9_999_999 &&
    (area ?? 0) >= 0 &&
    (typeof area === "number") === Boolean(areaUnit)
  );
};

/** Only what was sent: a person who has gone since must not keep the rest from being changed. */
const check = (sent: Sent, { records }: Visit) => {
  // A list that was not sent counts as present, in keeping with checking only what was sent.
  const areAll = (type: string, ids?: readonly number[]) =>
    ids?.every((id) => records.get(type, id)) ?? true;
  const { geometry, geometricCircumference, type } = sent;
  // For date and status, null means that someone emptied them, which is refused; undefined means
  // they were not sent. Left-out numbers count as 0 and pass.
  demandValid({
    acreage: Number(sent.acreage ?? 0) >= 0,
    date: sent.date !== null,
    geometry: !geometry || isShape(geometry, ["Polygon", "MultiPolygon"]),
    geometricCircumference: !geometricCircumference || isCircle(geometricCircumference),
    irrigation: (sent.irrigation?.amount ?? 0) >= 0 && (sent.irrigation?.duration ?? 0) >= 0,
    inputs: sent.inputs?.every((input) => isInput(input, records)) ?? true,
    status: sent.status !== null,
    type: !type || records.get("ActivityType", type) !== undefined,
  });
  demandPresent({
    implements: areAll("Implement", sent.implements),
    inputs: sent.inputs?.every(({ product }) => findProduct(records, product)) ?? true,
    people: areAll("Person", sent.people),
    tractors: areAll("Tractor", sent.tractors),
  });
};

/** An input keeps its id only while it stays with its activity. */
const withOwnIds = (inputs: InputValues[], visit: Visit, before?: ActivityRecord) => {
  // If the activity had inputs 5 and 6, and 5 and 9 are sent, then 5 keeps its id and 9 gets a new
  // one. A new activity has no known ids, so all its inputs are numbered afresh.
  const known = new Set(before?.inputs.map(({ id }) => id));
  return inputs.map((input) => (known.has(input.id) ? input : { ...input, id: visit.newId() }));
};

/**
 * The id from before wins over the one sent, so irrigation stays the same entry through changes.
 * The product is always the first water product on record, whatever was sent.
 */
const withWater = (
  irrigation: NonNullable<ActivityValues["irrigation"]>,
  { records }: Visit,
  before?: ActivityRecord,
) => ({
  ...irrigation,
  id: before?.irrigation?.id ?? irrigation.id,
  product: records.list("WaterProduct")[0]?.id,
});

const cropAcres = ({ acreage, field }: CropRecord, { records }: Visit) =>
  acreage ?? acresOf(records.demand<FieldValues>("Field", field));

/** Checks and completes what is about to be stored of an activity. */
export const saveActivity = (given: Sent, visit: Visit, before?: ActivityRecord): Sent => {
  // A null falls back to the blank value if there is one: notes become empty text, whereas a date
  // stays null and fails the check.
  const entries = Object.entries(given).map(([key, value]) => [
    key,
    value ?? Object(blankActivity)[key] ?? null,
  ]);
  // Blanks are only for a new activity; in a change they would wipe whatever was not sent.
  const sent: Sent = { ...(!before && blankActivity), ...Object.fromEntries(entries) };
  const crop = visit.records.get<CropRecord>("Crop", sent.crop ?? before?.crop);
  if (!crop) throw invalid({ crop: "gone" });
  check(sent, visit);

  const { inputs, irrigation } = sent;
  if (inputs)
    noteProductUse(
      visit.records,
      inputs.map(({ product }) => product),
      crop.cropYear ?? 0,
    );
  // The derived values come after the spread so that they win. The field always follows the crop,
  // even if another was sent, and acreage is taken from what was sent, then from before, then from
  // the crop. Inputs and irrigation are added only when sent, so a change without them leaves them
  // alone.
  return {
    ...sent,
    acreage: sent.acreage ?? before?.acreage ?? cropAcres(crop, visit),
    field: crop.field,
    ...(inputs && { inputs: withOwnIds(inputs, visit, before) }),
    ...(irrigation && { irrigation: withWater(irrigation, visit, before) }),
  };
};
