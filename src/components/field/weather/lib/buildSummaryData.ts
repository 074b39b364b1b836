import type { Geometry } from "geojson";
import type { GetFieldCropsAndActivitiesQuery } from "@/collection/graphql/generated";
import { findLatestActivity } from "./findLatestActivity";
import { getGDDDefaults, type HeatRangeDefaults } from "./getGDDDefaults";
import { listPlantings } from "./listPlantings";

/** What a field's rain and heat of one crop year are measured by. Days are written YYYY-MM-DD. */
export interface WeatherSummary extends HeatRangeDefaults {
  centroid?: Geometry | null;
  cropYear: number;
  startOfCropYear: string;
  endOfCropYear: string;
  fieldId?: number;
  /** The first day of the crop year when nothing was planted. */
  plantingDate: string;
  hasPlantedInYear: boolean;
}

/** In the current year a planting that is still to come doesn't count. */
const getReferenceDate = (cropYear: number) => {
  const today = new Date();
  return today.getFullYear() === cropYear ? today : new Date(cropYear, 11, 31);
};

export const buildSummaryData = (
  rawSummaryData: GetFieldCropsAndActivitiesQuery,
  cropYear: number,
): WeatherSummary => {
  const { field } = rawSummaryData;
  const planting = findLatestActivity(listPlantings(rawSummaryData), getReferenceDate(cropYear));
  const startOfCropYear = `${cropYear}-01-01`;
  return {
    ...getGDDDefaults(rawSummaryData),
    centroid: field?.centroid,
    cropYear,
    startOfCropYear,
    endOfCropYear: `${cropYear}-12-31`,
    fieldId: field?.id,
    plantingDate: planting?.date ?? startOfCropYear,
    hasPlantedInYear: planting !== undefined,
  };
};
