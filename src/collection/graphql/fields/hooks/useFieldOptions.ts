import { useMemo } from "react";
import { useGroupedFields } from "./useGroupedFields";

/** A group's name over its fields, for a chooser. */
export interface FieldOptionGroup {
  name: string;
  options: { name: string; value: number }[];
}

/** All fields of the farm as choices under their groups. */
export const useFieldOptions = (): FieldOptionGroup[] => {
  const { groupedFields, groups } = useGroupedFields();
  return useMemo(
    () =>
      groups.map((name) => ({
        name,
        options: groupedFields[name].map((field) => ({ name: field.name, value: field.id })),
      })),
    [groupedFields, groups],
  );
};
