import type { Records } from "../../records.ts";
import type { CropRecord } from "./cropRules.ts";
import { hasSeen } from "./cropWork.ts";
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
  if (crop.yieldStoredAmount) return crop;
  const harvest = getHarvest(crop, commodity, records);
  if (harvest.yieldStoredAmount) return harvest;
  const mapped = getMapped(crop, commodity, records);
  // Without either, an entered 0 says that nothing came of the crop.
  return mapped.yieldStoredAmount ? mapped : crop;
};

/** Until work or the turn of the year says that a harvest is over, its loads aren't all of it. */
const isUnderWay = (crop: CropRecord, records: Records) =>
  Number(crop.cropYear) >= new Date().getFullYear() && !hasSeen(crop, ["HARVESTING"], records);

/**
 * What a crop has yielded, in its commodity's usual unit, with the record that says so. Profit and loss,
 * reports and files go by this, and the field's page by the same rule.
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
      /** Asked for on demand: it looks through the farm's work. */
      isPartial: () => record !== crop && isUnderWay(crop, records),
    }
  );
};
