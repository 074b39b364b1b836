import { useQuery } from "@apollo/client/react";
import { groupBy, keyBy } from "lodash-es";
import { useMemo } from "react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { GET_FIELD_CROPS } from "../queries/getFieldCrops";

const none: FieldCropFragment[] = [];

const createLookups = (crops: readonly FieldCropFragment[]) => {
  const byId = keyBy(crops, "id");
  const byField = groupBy(crops, ({ field }) => field.id);
  return {
    getCropById: (cropId: number | string): FieldCropFragment | undefined => byId[cropId],
    getYearCropsForField: (fieldId: number | string) => byField[fieldId] ?? none,
  };
};

/** The crops of one year; without one, of the year that the user has selected. */
export const useYearFieldCrops = (year?: number) => {
  const [selectedYear] = useCurrentCropYear();
  const { data, error, loading, refetch } = useQuery(GET_FIELD_CROPS, {
    variables: { years: [year ?? selectedYear] },
  });
  const crops = data?.fieldCrops ?? none;
  const lookups = useMemo(() => createLookups(crops), [crops]);
  return { crops, error, loading, refetch, ...lookups };
};
