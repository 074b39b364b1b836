/*
 * Draws the list page below its header: filter bar, a notice with a retry when the crops can't be
 * read, the fields, the weather credit and the filter dialog. The filters and crops come in from
 * the caller; this component sorts the fields that passed, then draws them as one grid or as a
 * grid per group. A choice in the bar or the dialog goes up through the filters' callbacks. The
 * only state declared here is whether the dialog is open.
 */
import { countBy } from "lodash-es";
import { useState } from "react";
import type { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { FailedDetail } from "@/components/field/detail";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { RefineFilters } from "@/components/ro-ru/filter-bar";
import { loadModal } from "@/components/ro-ru/modal";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks/usePermissions";
import { FieldCard } from "../cards/FieldCard";
import { FieldCompact } from "../cards/FieldCompact";
import { FieldGroup, type GroupActions } from "../cards/FieldGroup";
import type { CropsState } from "../cards/FieldItemProps";
import { fieldCardGrid } from "../cards/fieldCardGrid";
import { FilterBar } from "../filter-bar/FilterBar";
import type { useFieldFilters } from "../filters/useFieldFilters";
import { useSortedFields } from "../filters/useSortedFields";
import { WeatherAttributionFooter } from "../forecast";

const FilterModal = loadModal(async () => (await import("../filter-bar/FilterModal")).FilterModal);

type YearCrops = ReturnType<typeof useYearFieldCrops>;

interface FieldViewProps extends GroupActions {
  /** The farm's fields, before any filter. */
  allFields: readonly BasicFieldFragment[];
  /** The fields that pass the filters. */
  fields: readonly BasicFieldFragment[];
  filters: ReturnType<typeof useFieldFilters>;
  yearCrops: YearCrops;
}

/**
 * Loading is tested before failure, so when both are set, as a second try might do, the crops
 * count as loading.
 */
const getCropsState = ({ hasFailed, isLoading }: YearCrops): CropsState => {
  if (isLoading) return "loading";
  return hasFailed ? "failed" : "loaded";
};

/** The fields in the order and the form that the user has chosen, below the bar for choosing. */
export const FieldView = ({
  allFields,
  fields,
  filters,
  yearCrops,
  onGroupDelete,
  onGroupUpdate,
}: FieldViewProps) => {
  const { selectedFilters } = filters;
  const { sortCriteria, viewType } = selectedFilters;
  const { canWrite } = usePermissions();
  const [isFiltering, setFiltering] = useState(false);
  const sorted = useSortedFields(fields, sortCriteria);
  const cropsState = getCropsState(yearCrops);

  // showGroupName is true only for the flat list; within a FieldGroup the cards get false.
  const renderFields = (listed: readonly BasicFieldFragment[], showGroupName = false) => {
    const isList = viewType === "list";
    const FieldItem = isList ? FieldCompact : FieldCard;
    return (
      <div className={kitStyleSheet.css(fieldCardGrid.grid, !isList && fieldCardGrid.cards)}>
        {listed.map((field) => (
          <FieldItem
            key={field.id}
            crops={yearCrops.getYearCropsForField(field.id)}
            cropsState={cropsState}
            field={field}
            showGroupName={showGroupName}
          />
        ))}
      </div>
    );
  };

  const renderList = () => {
    if (!fields.length) {
      // Without the crops nobody knows which fields grow the chosen ones.
      if (cropsState === "loading") return <LoadingWrapper />;
      // After a failure this yields false and draws nothing: the notice above the list already
      // tells why, and advice to change the filters would mislead.
      return cropsState === "loaded" && <RefineFilters filterType="fields" icon="fields" />;
    }
    if (!sorted.groupedFields) return renderFields(sorted.fields, true);
    // Sizes come from allFields, not from the filtered ones: a search that leaves one of a group's
    // three fields still gives size 3. The fields without a group have no id to look up, so their
    // own number is taken.
    const sizes = countBy(allFields, ({ group }) => group?.id);
    return (
      <Stack>
        {sorted.groupedFields.map(({ group, fields: members }) => (
          <FieldGroup
            key={group?.id ?? -1}
            canEditGroup={canWrite("fields")}
            fields={members}
            group={group}
            size={group ? sizes[group.id] : members.length}
            onGroupDelete={onGroupDelete}
            onGroupUpdate={onGroupUpdate}
          >
            {renderFields(members)}
          </FieldGroup>
        ))}
      </Stack>
    );
  };

  // The bar gets the filtered fields along with the total, as in "0 of 28"; the dialog gets all
  // fields, whatever filters are in force. It is rendered only while isFiltering is true, so each
  // opening mounts it afresh.
  return (
    <Stack>
      <FilterBar
        crops={yearCrops.crops}
        cropsState={cropsState}
        fields={fields}
        resets={filters.resets}
        selectedFilters={selectedFilters}
        totalFieldCount={allFields.length}
        onFilterButtonClick={() => setFiltering(true)}
        onSearchUpdate={filters.onSearchUpdate}
        onSortUpdate={filters.onSortUpdate}
        onViewTypeUpdate={filters.onViewTypeUpdate}
      />
      {cropsState === "failed" && (
        <FailedDetail onRetry={yearCrops.readAgain} subject="The crops" />
      )}
      <div>{renderList()}</div>
      <WeatherAttributionFooter />
      {isFiltering && (
        <FilterModal
          crops={yearCrops.crops}
          fields={allFields}
          selectedFilters={selectedFilters}
          onClose={() => setFiltering(false)}
          onFilterReset={filters.onFilterReset}
          onSubmit={filters.onFilterApply}
        />
      )}
    </Stack>
  );
};
