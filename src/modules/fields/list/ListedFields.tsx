/*
 * Sorts the filtered fields, joins them with the crops of the year and hands them to FieldItems as
 * one list, or to FieldGroups when the order makes groups. With no fields to show it gives the
 * advice to refine the filters.
 */
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { RefineFilters } from "@/components/ro-ru/filter-bar";
import type { GroupActions } from "../cards/FieldGroup";
import type { CropsState } from "../cards/FieldItemProps";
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

/**
 * Loading is tested first, so an earlier error doesn't show while the crops are being read.
 */
const getCropsState = ({ error, loading }: ReturnType<typeof useYearFieldCrops>): CropsState => {
  if (loading) return "loading";
  return error ? "failed" : "loaded";
};

/** The fields in the order and the form that the user has chosen. */
export const ListedFields = ({
  fields,
  selectedFilters,
  year,
  ...groupProps
}: ListedFieldsProps) => {
  const { sortCriteria, viewType } = selectedFilters;
  const sorted = useSortedFields(fields, sortCriteria);
  const crops = useYearFieldCrops(year);
  const items = {
    cropsState: getCropsState(crops),
    getCrops: crops.getYearCropsForField,
    viewType,
  };

  if (!fields.length) return <RefineFilters filterType="fields" icon="fields" />;
  if (!sorted.groupedFields) return <FieldItems {...items} fields={sorted.fields} showGroupName />;
  // groupProps holds allFields and the group actions, which FieldGroups needs for the full sizes
  // and to pass on.
  return <FieldGroups {...groupProps} {...items} groupedFields={sorted.groupedFields} />;
};
