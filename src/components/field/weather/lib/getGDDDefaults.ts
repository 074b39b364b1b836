import type { GetFieldCropsAndActivitiesQuery } from "@/collection/graphql/generated";
import { findLatestActivity } from "./findLatestActivity";

/** Degrees Fahrenheit between which the field's crop grows. */
export interface HeatRangeDefaults {
  gddTbase?: number | null;
  gddTceil?: number | null;
}

type Crops = Pick<GetFieldCropsAndActivitiesQuery, "crops" | "plantingActivities">;

/** The heat range of the field's last crop; where several share the field, of the one planted last. */
export const getGDDDefaults = ({ crops, plantingActivities }: Crops): HeatRangeDefaults => {
  const planted =
    crops.length > 1 ? findLatestActivity(plantingActivities ?? [], new Date())?.crop : undefined;
  const commodity = (planted ?? crops.at(-1))?.commodity;
  return commodity ? { gddTbase: commodity.gddTbase, gddTceil: commodity.gddTceil } : {};
};
