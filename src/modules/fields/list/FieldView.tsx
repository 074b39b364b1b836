import { useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { loadModal } from "@/components/ro-ru/modal";
import { Stack } from "@/components/ro-ru/page";
import type { GroupActions } from "../cards/FieldGroup";
import { FilterBar } from "../filter-bar/FilterBar";
import type { usePersistence } from "../filters/usePersistence";
import { WeatherAttributionFooter } from "../forecast";
import { ListedFields } from "./ListedFields";

const FilterModal = loadModal(async () => (await import("../filter-bar/FilterModal")).FilterModal);

interface FieldViewProps extends ReturnType<typeof usePersistence>, GroupActions {
  /** Those that pass the filters. */
  fields: readonly BasicFieldFragment[];
  allFields: readonly BasicFieldFragment[];
  year: number;
}

/** The list below the bar that filters and orders it. */
export const FieldView = ({
  onDelete,
  onGroupUpdate,
  onFilterApply,
  onFilterReset,
  ...props
}: FieldViewProps) => {
  const { allFields, selectedFilters, year } = props;
  const [isFiltering, setFiltering] = useState(false);
  const closeFilters = () => setFiltering(false);

  return (
    <Stack>
      <FilterBar
        {...props}
        totalFieldCount={allFields.length}
        onFilterButtonClick={() => setFiltering(true)}
      />
      <div>
        <ListedFields {...props} onDelete={onDelete} onGroupUpdate={onGroupUpdate} />
      </div>
      <WeatherAttributionFooter />
      {isFiltering && (
        <FilterModal
          selectedFilters={selectedFilters}
          year={year}
          onClose={closeFilters}
          onFilterReset={() => {
            closeFilters();
            onFilterReset();
          }}
          onSubmit={(filters) => {
            closeFilters();
            onFilterApply(filters);
          }}
        />
      )}
    </Stack>
  );
};
