import { findLatestActivity } from "./findLatestActivity";
import { listPlantings, type PlantedCrops } from "./listPlantings";

/** Degrees Fahrenheit between which the field's crop grows. */
export interface HeatRangeDefaults {
  gddTbase?: number | null;
  gddTceil?: number | null;
}

/** The heat range of the field's last crop; where several share the field, of the one planted last. */
export const getGDDDefaults = (source: PlantedCrops): HeatRangeDefaults => {
  const { crops } = source;
  const planted =
    crops.length > 1 ? findLatestActivity(listPlantings(source), new Date())?.crop : undefined;
  const commodity = (planted ?? crops.at(-1))?.commodity;
  return commodity ? { gddTbase: commodity.gddTbase, gddTceil: commodity.gddTceil } : {};
};
