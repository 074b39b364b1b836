// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { Resolver } from "../../domain.ts";
import type { Visit } from "../../visit.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import type { CropRecord } from "./cropRules.ts";
import { getPlantingDate } from "./cropWork.ts";
import { acresOf, type FieldRecord } from "./fieldRules.ts";
import { type Commodity, computeYield } from "./yields.ts";

/**
 * The field must be there: a crop's missing acres, outline and circle are taken from it.
 */
const fieldOf = ({ field }: CropRecord, { records }: Visit) =>
  records.demand<FieldRecord>("Field", field);

/**
 * An acreage of 0 stands, since `??` passes over null and undefined only. Then the field's acres
 * count, and those are measured from its outline where none are stored.
 */
const cropAcres = (crop: CropRecord, visit: Visit) => crop.acreage ?? acresOf(fieldOf(crop, visit));

/** The crop itself where an area was drawn for it, else its field. A mere place has no outline. */
const outlined = (crop: CropRecord, visit: Visit) => {
  // Undefined means that the crop covers its field; null means that its area isn't drawn yet, so
  // null must not fall back to the field. Both values come from the same record, so a circle isn't
  // paired with another record's outline.
  const { geometry, geometricCircumference } =
    crop.geometry === undefined ? fieldOf(crop, visit) : crop;
  return { geometry: getArea(geometry), geometricCircumference };
};

/**
 * Goes by the yield stored on the crop alone, without the loads or the yield map that `getYield`
 * also considers. 1600 pounds in total on 10 acres, at 32 pounds a bushel, come out as 50 bushels,
 * 5 an acre.
 */
const yieldOf = (crop: CropRecord, visit: Visit) => {
  const commodity = visit.records.demand<Commodity>("Commodity", crop.commodity);
  return computeYield(crop, cropAcres(crop, visit), commodity);
};

/** What follows from a crop's field and commodity. */
export const cropResolvers: Record<string, Resolver> = {
  acreage: (crop, _, visit) => cropAcres(crop, visit),
  geometry: (crop, _, visit) => outlined(crop, visit).geometry,
  geometricCircumference: (crop, _, visit) => outlined(crop, visit).geometricCircumference,
  inventoryNodeId: ({ id }) => inventoryNodeOf(id),
  plantingDate: (crop, _, { records }) => getPlantingDate(crop, records),
  status: ({ status }) => status ?? "CONFIRMED",
  yield: (crop, _, visit) => yieldOf(crop, visit)?.entered,
  yieldPerAcre: (crop, _, visit) => yieldOf(crop, visit)?.perAcre,
  yieldTotal: (crop, _, visit) => yieldOf(crop, visit)?.total,
  yieldUnit: (crop, _, visit) => yieldOf(crop, visit)?.unit,
};
