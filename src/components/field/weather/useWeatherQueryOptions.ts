import { useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import { maxBy } from "lodash-es";
import { getPlantedCropsForField } from "@/collection/graphql/fieldCrops";
import { GET_FIELD } from "@/collection/graphql/fields";
import type { GetPlantedCropsForFieldQuery } from "@/collection/graphql/generated";

type PlantedCrop = GetPlantedCropsForFieldQuery["plantedCrops"][number];

const findLastPlanted = (crops: readonly PlantedCrop[]) => {
  const today = dayjs().format("YYYY-MM-DD");
  return maxBy(
    crops.filter(({ plantingDate }) => plantingDate && plantingDate <= today),
    "plantingDate",
  );
};

/** The place and the days that a field's rain and heat are summed up for: from the latest planting on. */
export const useWeatherQueryOptions = (fieldId: number, cropYear: number) => {
  const field = useQuery(GET_FIELD, { variables: { fieldId } });
  const crops = useQuery(getPlantedCropsForField, {
    // A planting may have been logged on another screen.
    fetchPolicy: "cache-and-network",
    variables: { cropYear, fieldId },
  });
  const lastPlantedCrop = findLastPlanted(crops.data?.plantedCrops ?? []);
  return {
    error: field.error ?? crops.error,
    geometry: JSON.stringify(field.data?.field?.centroid ?? {}),
    lastPlantedCrop,
    loading: field.loading || (crops.loading && !crops.data),
    startDate: lastPlantedCrop?.plantingDate ?? `${cropYear}-01-01`,
    endDate: `${cropYear}-12-31`,
  };
};
