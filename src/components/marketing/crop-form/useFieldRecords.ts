import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { joinReadings, useReading } from "@/collection/graphql/useReading";
import { writeDecimals } from "@/lib/decimal";

/** A field as a marketing plan may choose it. */
export interface FieldRecord {
  id: number;
  value: number;
  name: string;
  /** Empty without a group. */
  group: string;
  /** With one decimal. */
  acreage: string;
  /** What grows on it in the year. */
  crops: readonly FieldCropFragment[];
}

/** All fields of the farm with their crops of a year. Absent until both are loaded. */
export const useFieldRecords = (year?: number | null) => {
  const crops = useYearFieldCrops(year ?? undefined);
  const { data, hasFailed, readAgain } = joinReadings({
    crops,
    farm: useReading(getBasicFieldsData, { fetchPolicy: "cache-first" }),
  });
  const { getYearCropsForField } = crops;
  const stored = data?.farm.fields;
  const fields = useMemo<FieldRecord[] | undefined>(
    () =>
      stored?.map(({ acreage, group, id, name }) => ({
        acreage: writeDecimals(acreage, 1),
        crops: getYearCropsForField(id),
        group: group?.name ?? "",
        id,
        name,
        value: id,
      })),
    [stored, getYearCropsForField],
  );
  return { fields, hasFailed, readAgain };
};
