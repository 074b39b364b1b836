import { type ComponentType, useMemo } from "react";
import { useGroupedFields } from "./useGroupedFields";

/** A group's name over its fields, for a chooser. */
export interface FieldOptionGroup {
  name: string;
  options: { name: string; value: number }[];
}

interface ChooserProps {
  chooserOptions: FieldOptionGroup[];
}

const useFieldOptions = (): FieldOptionGroup[] => {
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

/** Gives a component all fields of the farm as choices under their groups. */
export const withGroupedFieldsOptions = <Props extends object>(
  Component: ComponentType<Props & ChooserProps>,
) => {
  const WithGroupedFieldsOptions = (props: Props) => (
    <Component {...props} chooserOptions={useFieldOptions()} />
  );
  return WithGroupedFieldsOptions;
};
