import type { ActivityTypeCategory } from "@/collection/graphql/generated";
import type { Records } from "../../records.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import type { ActivityTypeValues } from "../activityTypes.ts";
import type { CropRecord } from "./cropRules.ts";

/** The days on which such work was done for the crop. */
const listDays = (
  { id }: CropRecord,
  categories: readonly ActivityTypeCategory[],
  records: Records,
) =>
  records
    .related<ActivityValues>("Activity", "crop", id)
    .filter(({ status, type }) => {
      const kind = records.get<ActivityTypeValues>("ActivityType", type);
      return status === "DONE" && kind !== undefined && categories.includes(kind.category);
    })
    .map(({ date }) => date);

/** The latest planting that was logged. Of older crops only the day itself may be known. */
export const getPlantingDate = (crop: CropRecord, records: Records) =>
  listDays(crop, ["PLANTING"], records).sort().at(-1) ?? crop.plantingDate;

/** Whether such work was done for the crop. */
export const hasSeen = (
  crop: CropRecord,
  categories: readonly ActivityTypeCategory[],
  records: Records,
) =>
  listDays(crop, categories, records).length > 0 ||
  (categories.includes("PLANTING") && Boolean(crop.plantingDate));
