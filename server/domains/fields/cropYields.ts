import type { Records } from "../../records.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import type { CropRecord } from "./cropRules.ts";
import { isHarvested } from "./cropWork.ts";
import { getHarvest } from "./harvestLoads.ts";
import { type Commodity, computeYield, type StoredYield } from "./yields.ts";

type YieldMap = {
  details?: { avg_interpolated_yield?: number; avg_yield?: number };
  type: string;
};

/** What the crop's yield map tells; nothing without one. */
const getMapped = ({ id }: CropRecord, commodity: Commodity, records: Records): StoredYield => {
  const map = records
    .related<YieldMap>("FieldLayer", "crop", id)
    .find(({ type }) => type === "yield.512");
  return {
    yieldStoredAmount: map?.details?.avg_yield ?? map?.details?.avg_interpolated_yield,
    yieldStoredRate: "PER_ACRE",
    yieldStoredUnit: commodity.defaultYieldUnit,
  };
};

/** What is known of a crop's yield: what was entered, else what has left the field so far, else its map. */
const getRecord = (crop: CropRecord, commodity: Commodity, records: Records): StoredYield => {
  // An entered 0 says that the crop was lost, whatever was hauled before.
  if (typeof crop.yieldStoredAmount === "number") return crop;
  const harvest = getHarvest(crop, commodity, records);
  if (harvest.yieldStoredAmount) return harvest;
  return getMapped(crop, commodity, records);
};

/** To be called before `getYield` is asked for many crops: a farm keeps the work and loads of many years. */
export const readHarvests = (crops: readonly CropRecord[], records: Records) => {
  const ids = crops.map(({ id }) => id);
  const open = crops.filter((crop) => typeof crop.yieldStoredAmount !== "number");
  records.readAhead("Activity", "crop", ids);
  records.readAhead(
    "Load",
    "sourceId",
    open.map(({ id }) => inventoryNodeOf(id)),
  );
  records.readAhead(
    "FieldLayer",
    "crop",
    open.map(({ id }) => id),
  );
};

/**
 * What a crop has yielded, in its commodity's usual unit, with the record that says so. Profit and loss,
 * reports and files go by this, and the field's page by the same rule, except that it takes 0 for no yield.
 */
export const getYield = (
  crop: CropRecord,
  acres: number,
  commodity: Commodity,
  records: Records,
) => {
  const record = getRecord(crop, commodity, records);
  const harvest = computeYield(record, acres, commodity);
  return (
    harvest && {
      ...harvest,
      record,
      /**
       * Until work on all acres or the turn of the year ends a harvest, its loads aren't all of it. Asked for
       * on demand: it looks through the farm's work.
       */
      isPartial: () =>
        record !== crop &&
        Number(crop.cropYear) >= new Date().getFullYear() &&
        !isHarvested(crop, acres, records),
    }
  );
};
