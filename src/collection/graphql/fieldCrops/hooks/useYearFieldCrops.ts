/*
 * Reads the crops of one year through the cache and adds lookups by crop and by field, which are
 * rebuilt only when the list itself changes.
 */
import { groupBy, keyBy } from "lodash-es";
import { useMemo } from "react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { useReading } from "../../useReading";
import { GET_FIELD_CROPS } from "../queries/getFieldCrops";

/**
 * One shared array, so that its identity stays the same between renders while there is no data.
 */
const none: FieldCropFragment[] = [];

const createLookups = (crops: readonly FieldCropFragment[]) => {
  const byId = keyBy(crops, "id");
  const byField = groupBy(crops, ({ field }) => field.id);
  // Object keys are strings, so 12 and "12" find the same entry.
  return {
    getCropById: (cropId: number | string): FieldCropFragment | undefined => byId[cropId],
    getYearCropsForField: (fieldId: number | string) => byField[fieldId] ?? none,
  };
};

/** The crops of one year; without one, of the year that the user has selected. */
export const useYearFieldCrops = (year?: number) => {
  const [selectedYear] = useCurrentCropYear();
  const reading = useReading(GET_FIELD_CROPS, {
    fetchPolicy: "cache-first",
    keepsFormer: false,
    variables: { years: [year ?? selectedYear] },
  });
  const crops = reading.data?.fieldCrops ?? none;
  const lookups = useMemo(() => createLookups(crops), [crops]);
  return { ...reading, crops, ...lookups };
};
