import type { ActivityInputAmountUnit, MachineDataProvider } from "@/collection/graphql/generated";
import type { Recording } from "../../simulation/machines/recordings.ts";
import type { Visit } from "../../visit.ts";
import { blankActivity } from "../activities/saveActivity.ts";
import type { ActivityTypeValues } from "../activityTypes.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import { noteProductUse } from "../products/productUses.ts";
import { type ImportedInput, type ImportedWork, openGlossary } from "./productMatches.ts";

/** Work on one of the farm's fields, as a machine has recorded it. */
export interface RecordedWork extends Recording {
  field: number;
  /** What grew there. The farm may not have written that down yet. */
  commodity: number;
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

/** A harvest brings its yield and the map of it, unless the farm has weighed the crop itself. */
const takeInYield = (crop: CropRecord, { date, yield: amount }: RecordedWork, visit: Visit) => {
  if (!amount || typeof crop.yieldStoredAmount === "number") return;
  visit.change("Crop", crop.id, { yield: amount, yieldRate: "PER_ACRE", yieldUnit: "BUSHEL" });
  visit.records.create("FieldLayer", {
    crop: crop.id,
    date,
    details: { avg_interpolated_yield: amount, avg_yield: amount },
    field: crop.field,
    type: "yield.512",
  });
};

/** Writes down what machines have done. Tells how much of it has inputs that nobody knows yet. */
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
  let unidentified = 0;
  for (const work of recorded) {
    const crop = findCrop(work);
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
    takeInYield(crop, work, visit);
    if (sorted.unidentified.length) unidentified++;
    const ofYear = used.get(yearOf(work)) ?? new Set();
    used.set(yearOf(work), ofYear);
    for (const { product } of sorted.inputs) ofYear.add(product);
  }
  for (const [year, products] of used) noteProductUse(records, products, year);
  return { unidentified };
};
