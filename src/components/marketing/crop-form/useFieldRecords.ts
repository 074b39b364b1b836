import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";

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

/** All fields of the farm with their crops of a year. Absent until they are loaded. */
export const useFieldRecords = (year?: number | null): FieldRecord[] | undefined => {
  const { fields } = useFieldData();
  const { getYearCropsForField } = useYearFieldCrops(year ?? undefined);
  return useMemo(
    () =>
      fields?.map(({ acreage, group, id, name }) => ({
        acreage: roundDecimal(acreage, 1).toFixed(1),
        crops: getYearCropsForField(id),
        group: group?.name ?? "",
        id,
        name,
        value: id,
      })),
    [fields, getYearCropsForField],
  );
};
