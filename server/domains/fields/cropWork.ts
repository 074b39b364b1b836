import sumBy from "lodash-es/sumBy.js";
import type { ActivityTypeCategory } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Records } from "../../records.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import type { ActivityTypeValues } from "../activityTypes.ts";
import type { CropRecord } from "./cropRules.ts";

/** Such work as was done for the crop. */
const listWork = (
  { id }: CropRecord,
  categories: readonly ActivityTypeCategory[],
  records: Records,
) =>
  records.related<ActivityValues>("Activity", "crop", id).filter(({ status, type }) => {
    const kind = records.get<ActivityTypeValues>("ActivityType", type);
    return status === "DONE" && kind !== undefined && categories.includes(kind.category);
  });

/** The latest planting that was logged. Of older crops only the day itself may be known. */
export const getPlantingDate = (crop: CropRecord, records: Records) =>
  listWork(crop, ["PLANTING"], records)
    .map(({ date }) => date)
    .sort()
    .at(-1) ?? crop.plantingDate;

/** Whether such work was done for the crop. */
export const hasSeen = (
  crop: CropRecord,
  categories: readonly ActivityTypeCategory[],
  records: Records,
) =>
  listWork(crop, categories, records).length > 0 ||
  (categories.includes("PLANTING") && Boolean(crop.plantingDate));

/** Whether what is harvested comes to the crop's acres. Work that tells no acres was done on all of them. */
export const isHarvested = (crop: CropRecord, acres: number, records: Records) => {
  const harvests = listWork(crop, ["HARVESTING"], records);
  const harvested = sumBy(harvests, ({ acreage }) => acreage || acres);
  // Parts of a field are typed as they are shown, with one decimal or two.
  return harvests.length > 0 && roundDecimal(harvested, 1) >= roundDecimal(acres, 1);
};
