import type { GetFieldCropsAndActivitiesQuery } from "@/collection/graphql/generated";

export type PlantedCrops = Pick<GetFieldCropsAndActivitiesQuery, "crops" | "plantingActivities">;

interface Planting {
  crop: Pick<PlantedCrops["crops"][number], "commodity">;
  date: string | null;
}

/** When the field's crops were planted. Who may not see the work, as an advisor, knows the day alone. */
export const listPlantings = ({ crops, plantingActivities }: PlantedCrops): Planting[] =>
  plantingActivities ?? crops.map((crop) => ({ crop, date: crop.plantingDate }));
