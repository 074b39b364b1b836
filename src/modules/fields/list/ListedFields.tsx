import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { RefineFilters } from "@/components/ro-ru/filter-bar";
import type { GroupActions } from "../cards/FieldGroup";
import type { SelectedFilters } from "../filters/SelectedFilters";
import { useSortedFields } from "../filters/useSortedFields";
import { FieldGroups } from "./FieldGroups";
import { FieldItems } from "./FieldItems";

interface ListedFieldsProps extends GroupActions {
  /** Those that pass the filters. */
  fields: readonly BasicFieldFragment[];
  allFields: readonly BasicFieldFragment[];
  selectedFilters: SelectedFilters;
  year: number;
}

/** The fields in the order and the form that the user has chosen. */
export const ListedFields = ({
  fields,
  selectedFilters,
  year,
  ...groupProps
}: ListedFieldsProps) => {
  const { sortCriteria, viewType } = selectedFilters;
  const sorted = useSortedFields(fields, sortCriteria);
  const { getYearCropsForField, loading } = useYearFieldCrops(year);
  const items = { cropsLoading: loading, getCrops: getYearCropsForField, viewType };

  if (!fields.length) return <RefineFilters filterType="fields" icon="fields" />;
  if (!sorted.groupedFields) return <FieldItems {...items} fields={sorted.fields} showGroupName />;
  return <FieldGroups {...groupProps} {...items} groupedFields={sorted.groupedFields} />;
};
