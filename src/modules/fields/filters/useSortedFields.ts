import type { BasicFieldFragment } from "@/collection/graphql/generated";
import {
  type FieldRainfall,
  historicalRainfall,
  type RecentRainfall,
  useRainfallValue,
} from "@/collection/graphql/weather";
import { type GroupedFields, organizeIntoGroups } from "./organizeIntoGroups";
import { sortByName, sortByRain } from "./sortFields";

interface SortedFields {
  fields: readonly BasicFieldFragment[];
  /** The same by their groups, where that is the order asked for. */
  groupedFields?: GroupedFields[];
}

export const isRainOrder = (sortCriteria: string): sortCriteria is "asc" | "desc" =>
  sortCriteria === "asc" || sortCriteria === "desc";

const sortFields = (
  fields: readonly BasicFieldFragment[],
  sortCriteria: string,
  rainfall: FieldRainfall<RecentRainfall>,
): SortedFields => {
  if (isRainOrder(sortCriteria)) return { fields: sortByRain(fields, rainfall, sortCriteria) };
  if (sortCriteria === "fieldname") return { fields: sortByName(fields) };
  return { fields, groupedFields: organizeIntoGroups(fields) };
};

/** The fields in the order of the list, or in their groups. */
export const useSortedFields = (
  fields: readonly BasicFieldFragment[],
  sortCriteria: string,
): SortedFields => {
  // In any other order, new rain must not draw the list again.
  const rainfall = useRainfallValue(historicalRainfall, (current) =>
    isRainOrder(sortCriteria) ? current : undefined,
  );
  return sortFields(fields, sortCriteria, rainfall);
};
