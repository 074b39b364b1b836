/*
 * Works out the place and date range for weather queries from two readings, the field's planted
 * crops and the field itself. The latest planting up to today sets the start, and the crop year
 * sets the end.
 */
import dayjs from "dayjs";
import { maxBy } from "lodash-es";
import { getPlantedCropsForField } from "@/collection/graphql/fieldCrops";
import { GET_FIELD } from "@/collection/graphql/fields";
import type { GetPlantedCropsForFieldQuery } from "@/collection/graphql/generated";
import { joinReadings, useReading } from "@/collection/graphql/useReading";

type PlantedCrop = GetPlantedCropsForFieldQuery["plantedCrops"][number];

/**
 * Dates written YYYY-MM-DD compare as text. Crops without a date or planted after today are
 * dropped.
 */
const findLastPlanted = (crops: readonly PlantedCrop[]) => {
  const today = dayjs().format("YYYY-MM-DD");
  return maxBy(
    crops.filter(({ plantingDate }) => plantingDate && plantingDate <= today),
    "plantingDate",
  );
};

/** The place and the days that a field's rain and heat are summed up for: from the latest planting on. */
export const useWeatherQueryOptions = (fieldId: number, cropYear: number) => {
  const keepsFormer = false;
  const { data, ...state } = joinReadings({
    crops: useReading(getPlantedCropsForField, { keepsFormer, variables: { cropYear, fieldId } }),
    known: useReading(GET_FIELD, { keepsFormer, variables: { fieldId } }),
  });
  const lastPlantedCrop = findLastPlanted(data?.crops.plantedCrops ?? []);
  // Until data arrives, geometry is "{}" and the start January 1, so check the loading state
  // first. A planting may precede its crop year, and the start then does too.
  return {
    ...state,
    geometry: JSON.stringify(data?.known.field?.centroid ?? {}),
    lastPlantedCrop,
    startDate: lastPlantedCrop?.plantingDate ?? `${cropYear}-01-01`,
    endDate: `${cropYear}-12-31`,
  };
};
