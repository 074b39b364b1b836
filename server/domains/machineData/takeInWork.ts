import type { ActivityInputAmountUnit, MachineDataProvider } from "@/collection/graphql/generated";
import { formatCount } from "@/lib/format/formatCount";
import type { Recording } from "../../simulation/machines/recordings.ts";
import type { Visit } from "../../visit.ts";
import { blankActivity } from "../activities/saveActivity.ts";
import type { ActivityTypeValues } from "../activityTypes.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import type { Commodity } from "../fields/yields.ts";
import { noteProductUse } from "../products/productUses.ts";
import { type ImportedInput, type ImportedWork, openGlossary } from "./productMatches.ts";

/** Work on one of the farm's fields, as a machine has recorded it. */
export interface RecordedWork extends Recording {
  field: number;
  /** What grew there. The farm may not have written that down yet. */
  commodity: number;
  /** The farm has the work already, but maybe not the yield. */
  isKnown: boolean;
}

const yearOf = ({ date }: RecordedWork) => Number(date.slice(0, 4));

/** Finds the crop that was worked, or adds it. */
const openCrops = (visit: Visit) => {
  const keyOf = ({ commodity, cropYear, field }: CropValues) =>
    [field, commodity, cropYear].join(" ");
  const known = new Map(visit.records.list<CropValues>("Crop").map((crop) => [keyOf(crop), crop]));
  return (work: RecordedWork): CropRecord => {
    const { commodity, field } = work;
    const values = { commodity, cropYear: yearOf(work), field };
    const crop = known.get(keyOf(values)) ?? visit.create<CropValues>("Crop", values);
    known.set(keyOf(values), crop);
    return crop;
  };
};

/** The work that stays unidentified until somebody says what its inputs are. */
const sortInputs = (
  { products }: RecordedWork,
  findProduct: (name: string, unit: ActivityInputAmountUnit) => number | undefined,
  newId: () => number,
) => {
  const inputs: ImportedInput[] = [];
  const unidentified: Omit<ImportedInput, "product">[] = [];
  for (const [machineDataName, amount, amountUnit] of products) {
    const input = {
      id: newId(),
      amount,
      amountRate: "PER_ACRE",
      amountUnit,
      machineDataName,
    } as const;
    const product = findProduct(machineDataName, amountUnit);
    if (product) inputs.push({ ...input, product });
    else unidentified.push(input);
  }
  return { inputs, unidentified };
};

/** Nobody knows what a bushel of fallow weighs. A combine that has crossed it brings no yield. */
const isWeighed = ({ commodity }: CropRecord, { records }: Visit) => {
  const { bushelSize, defaultYieldUnit } = records.demand<Commodity>("Commodity", commodity);
  return defaultYieldUnit !== "BUSHEL" || Boolean(bushelSize);
};

/** A harvest brings its yield and the map of it, unless the farm has weighed the crop itself. */
const takeInYield = (crop: CropRecord, { date, yield: amount }: RecordedWork, visit: Visit) => {
  if (!amount || typeof crop.yieldStoredAmount === "number" || !isWeighed(crop, visit))
    return false;
  visit.change("Crop", crop.id, { yield: amount, yieldRate: "PER_ACRE" });
  visit.records.create("FieldLayer", {
    crop: crop.id,
    date,
    details: { avg_interpolated_yield: amount, avg_yield: amount },
    field: crop.field,
    type: "yield.512",
  });
  return true;
};

/** Writes down what machines have done, and tells how much of that was new. */
export const takeInWork = (
  provider: MachineDataProvider,
  recorded: readonly RecordedWork[],
  visit: Visit,
) => {
  const { newId, records } = visit;
  const findCrop = openCrops(visit);
  const findProduct = openGlossary(records);
  const types = records.list<ActivityTypeValues>("ActivityType", { isArchived: false });
  const used = new Map<number, Set<number>>();
  const outcome = { activities: 0, unidentified: 0, yields: 0 };
  for (const work of recorded) {
    const crop = findCrop(work);
    if (takeInYield(crop, work, visit)) outcome.yields++;
    if (work.isKnown) continue;
    const sorted = sortInputs(work, findProduct, newId);
    const values: ImportedWork = {
      ...blankActivity,
      ...sorted,
      acreage: crop.acreage ?? acresOf(records.demand<FieldRecord>("Field", work.field)),
      crop: crop.id,
      date: work.date,
      field: work.field,
      isMachineData: true,
      machineDataKey: work.key,
      machineDataProviders: [provider],
      status: "DONE",
      type: types.find(({ category }) => category === work.category)?.id ?? null,
    };
    records.create("Activity", values);
    outcome.activities++;
    if (sorted.unidentified.length) outcome.unidentified++;
    const ofYear = used.get(yearOf(work)) ?? new Set();
    used.set(yearOf(work), ofYear);
    for (const { product } of sorted.inputs) ofYear.add(product);
  }
  for (const [year, products] of used) noteProductUse(records, products, year);
  return outcome;
};

/** What an alert says of it; nothing when nothing was new. */
export const describeOutcome = ({
  activities,
  unidentified,
  yields,
}: ReturnType<typeof takeInWork>) =>
  [
    activities && `${formatCount(activities, "new activity")} came in.`,
    yields && `Yields came in for ${formatCount(yields, "crop")}.`,
    unidentified &&
      `${formatCount(unidentified, "activity")} can't be finalized yet: match the inputs on the Connections page.`,
  ]
    .filter(Boolean)
    .join(" ");
