import groupBy from "lodash-es/groupBy.js";
import type { Records } from "../../records.ts";
import { getCropIn } from "../../simulation/land/cropHistory.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { centreOf } from "../fields/fieldResolvers.ts";
import type { FieldRecord } from "../fields/fieldRules.ts";

/** Tells what grew on the fields in a year: what the farm says, or else what is seen from above. */
export const openPlantings = (cropYear: number, records: Records) => {
  const cropsByField = groupBy(records.list<CropValues>("Crop", { cropYear }), "field");
  const commodities = records.list<{ name: string }>("Commodity");
  return (field: FieldRecord) => {
    const planted = cropsByField[field.id]?.map(({ commodity }) => commodity);
    const centre = centreOf(field);
    const seen = centre && getCropIn(centre, cropYear);
    return commodities.filter(({ id, name }) => (planted ? planted.includes(id) : name === seen));
  };
};
