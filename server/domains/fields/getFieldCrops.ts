/*
 * Answers a query for crops by commodity, year and field, then narrows them by the kinds of work
 * already done.
 */
import type { Resolver } from "../../domain.ts";
import type { Visit } from "../../visit.ts";
import type { CropRecord } from "./cropRules.ts";

/** Whether such work was done for the crop. A planting date tells of planting. */
const hasSeen = (crop: CropRecord, categories: readonly string[], { records }: Visit) => {
  if (crop.plantingDate && categories.includes("PLANTING")) return true;
  // Only finished activities count. One whose type has no record yields the text "undefined",
  // which matches no real category.
  return records
    .related("Activity", "crop", crop.id)
    .filter(({ status }) => status === "DONE")
    .map(({ type }) => records.get("ActivityType", type)?.category)
    .some((category) => categories.includes(String(category)));
};

export const getFieldCrops: Resolver = (_, args, visit) => {
  const { activityTypeCategories: categories, commodities, fields, years } = args;
  const crops = visit.records.list<CropRecord>("Crop", {
    commodity: commodities,
    cropYear: years,
    field: fields,
  });
  // An empty list still filters, and leaves no crops.
  return categories ? crops.filter((crop) => hasSeen(crop, categories, visit)) : crops;
};
