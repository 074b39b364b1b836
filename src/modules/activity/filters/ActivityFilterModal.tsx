/*
 * Offers a control for every filter of the activity list in one modal. The controls read from a
 * copy of the filters and report to its change function; updateFilters is handed over as the
 * modal's onApply, which passes the result on to the shared filters. The choices come from three
 * places: activity types and people have queries of their own, while fields, commodities,
 * products, equipment and data providers are gathered from the loaded activities. Each group can
 * be emptied without touching the others.
 */
import { sortBy, upperFirst } from "lodash-es";
import { useMemo } from "react";
import { useActivityTypes } from "@/collection/graphql/activities";
import { getAllPeople } from "@/collection/graphql/people";
import { useUnits } from "@/collection/graphql/units";
import { PrefixIcon } from "@/components/activity/styles";
import { FilterSelect } from "@/components/chooser";
import type { TagOption } from "@/components/ro-ru/choice";
import { FilterDates, FilterTags, ListFilterModal } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup, FormGroup } from "@/components/ro-ru/form";
import { useRestQuery } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { useActivitiesProvider } from "../list/useActivitiesProvider";
import { ActivitySortControl } from "./ActivitySortControl";
import { getFilterOptions, toOptions } from "./getFilterOptions";
import { useActivityFilters } from "./useActivityFilters";

/**
 * The shape that a tag's prefix component receives, so that the icon can follow the state of its
 * tag.
 */
interface PrefixProps {
  isSelected: boolean;
}

const Recorded = ({ isSelected }: PrefixProps) => <PrefixIcon icon="aar" isSelected={isSelected} />;
const Connected = ({ isSelected }: PrefixProps) => (
  <PrefixIcon icon="integrations" isSelected={isSelected} />
);

/**
 * The values are the upper-case names that the status test in filterActivities looks for.
 * "Planned" finds only planned work that isn't overdue; both tags are needed to see all of it.
 */
const statusTags = [
  { label: "Done", value: "DONE" },
  { label: "Overdue", value: "OVERDUE" },
  { label: "Planned", value: "PLANNED" },
];

/**
 * The first two tags are fixed and have values that the source test treats specially. The others
 * stand for the data providers that occur in the activities.
 */
const useSourceTags = (providers: readonly string[]): TagOption<string>[] => {
  const { findEnumValue } = useUnits();
  return [
    { label: "Manually created", value: "MANUAL" },
    { label: "AAR", prefix: Recorded, value: "AAR" },
    ...providers.flatMap((value) => {
      // A provider without a display name yields an empty list, which flatMap removes, so it gets
      // no tag.
      const name = findEnumValue("MachineDataProvider", value)?.display;
      return name ? [{ label: upperFirst(name), prefix: Connected, value }] : [];
    }),
  ];
};

/** All filters of the list. It hears of them when they are applied. */
export const ActivityFilterModal = ({ onClose }: { onClose: () => void }) => {
  // Applied filters go through updateFilters, which also ends a running search when one of them
  // changes the address.
  const { filters, resetFilters, updateFilters } = useActivityFilters();
  const { allActivities, hasFailed } = useActivitiesProvider();
  // The filter bar leaves out its sort buttons on phones, so the order is offered here.
  const isPhone = useViewType() === "mobile";
  // The empty default lets the select render while the types load. Archived types are taken out
  // below and can't be newly chosen.
  const { activityTypes = [], isLoading: areTypesLoading } = useActivityTypes();
  // Until the people arrive, or if they never do, staff?.people is undefined. The sortBy of lodash
  // turns that into an empty list instead of throwing.
  const { data: staff, loading: isStaffLoading } = useRestQuery(getAllPeople);
  // A failure ends the loading state too; otherwise the selects for fields, inputs and equipment
  // would wait forever.
  const areActivitiesLoading = !(allActivities || hasFailed);
  // Built from all activities and not from the filtered ones, so a chosen filter doesn't remove
  // its neighbours' choices. The memo spares going through the whole list again at each change in
  // the modal.
  const options = useMemo(() => getFilterOptions(allActivities ?? []), [allActivities]);
  // Needs the providers found in the activities, so it comes after the options.
  const sources = useSourceTags(options.providers);

  return (
    <ListFilterModal
      filters={filters}
      onApply={updateFilters}
      onClear={resetFilters}
      onClose={onClose}
      title="Filter activities"
    >
      {(copy, change) => (
        <>
          {isPhone && (
            <FormGroup label="Sort by">
              <ActivitySortControl
                onChange={(sortCriteria) => change({ sortCriteria })}
                value={copy.sortCriteria}
                variant="dropdown"
              />
            </FormGroup>
          )}
          <ClearAllFormGroup label="Type" onClear={() => change({ type: [] })}>
            <FilterSelect
              isLoading={areTypesLoading}
              onChange={(type) => change({ type })}
              options={toOptions(activityTypes.filter(({ isArchived }) => !isArchived))}
              value={copy.type}
            />
          </ClearAllFormGroup>
          <FilterTags
            id="crops"
            label="Commodity"
            onChange={(crops) => change({ crops })}
            options={options.commodities}
            value={copy.crops}
          />
          <FilterTags
            id="sources"
            label="Activity source"
            onChange={(sources) => change({ sources })}
            options={sources}
            value={copy.sources}
          />
          <FilterTags
            id="status"
            label="Status"
            onChange={(status) => change({ status })}
            options={statusTags}
            value={copy.status}
          />
          <FilterDates dates={copy} onChange={change} />
          <ClearAllFormGroup label="Fields" onClear={() => change({ fields: [] })}>
            <FilterSelect
              isLoading={areActivitiesLoading}
              onChange={(fields) => change({ fields })}
              options={options.fields}
              value={copy.fields}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup label="People" onClear={() => change({ people: [] })}>
            <FilterSelect
              isLoading={isStaffLoading}
              onChange={(people) => change({ people })}
              // A list that can't be read leaves the other filters alone.
              options={sortBy(staff?.people, "name").map(({ id, name }) => ({
                label: name,
                value: id,
              }))}
              value={copy.people}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup label="Inputs" onClear={() => change({ products: [] })}>
            <FilterSelect
              isLoading={areActivitiesLoading}
              onChange={(products) => change({ products })}
              options={options.products}
              value={copy.products}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup label="Equipment" onClear={() => change({ equipment: [] })}>
            <FilterSelect
              isLoading={areActivitiesLoading}
              onChange={(equipment) => change({ equipment })}
              options={options.equipment}
              value={copy.equipment}
            />
          </ClearAllFormGroup>
        </>
      )}
    </ListFilterModal>
  );
};
