import { sortBy, upperFirst } from "lodash-es";
import { useMemo, useState } from "react";
import { useActivityTypes } from "@/collection/graphql/activities";
import { getAllPeople } from "@/collection/graphql/people";
import { useUnits } from "@/collection/graphql/units";
import { PrefixIcon } from "@/components/activity/styles";
import { DatePicker } from "@/components/ra-di";
import { type TagOption, TagSelectGroup } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { FilterActionButtonGroup } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup, FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { useRestQuery } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { useActivitiesProvider } from "../list/useActivitiesProvider";
import type { ActivityFilters } from "./ActivityFilters";
import { ActivitySortControl } from "./ActivitySortControl";
import { FilterSelect } from "./FilterSelect";
import { getFilterOptions, toOptions } from "./getFilterOptions";
import { useActivityFilters } from "./useActivityFilters";

interface PrefixProps {
  isSelected: boolean;
}

const Recorded = ({ isSelected }: PrefixProps) => <PrefixIcon icon="aar" isSelected={isSelected} />;
const Connected = ({ isSelected }: PrefixProps) => (
  <PrefixIcon icon="integrations" isSelected={isSelected} />
);

const statusTags = [
  { label: "Done", value: "DONE" },
  { label: "Overdue", value: "OVERDUE" },
  { label: "Planned", value: "PLANNED" },
];

const useSourceTags = (providers: readonly string[]): TagOption<string>[] => {
  const { findEnumValue } = useUnits();
  return [
    { label: "Manually created", value: "MANUAL" },
    { label: "AAR", prefix: Recorded, value: "AAR" },
    ...providers.flatMap((value) => {
      const name = findEnumValue("MachineDataProvider", value)?.display;
      return name ? [{ label: upperFirst(name), prefix: Connected, value }] : [];
    }),
  ];
};

/** All filters of the list. It hears of them when they are applied. */
export const ActivityFilterModal = ({ onClose }: { onClose: () => void }) => {
  const { filters, resetFilters, updateFilters } = useActivityFilters();
  const { allActivities } = useActivitiesProvider();
  const [copy, setCopy] = useState(filters);
  const isPhone = useViewType() === "mobile";
  const { activityTypes = [] } = useActivityTypes();
  const { data: staff } = useRestQuery(getAllPeople);
  const options = useMemo(() => getFilterOptions(allActivities ?? []), [allActivities]);
  const sources = useSourceTags(options.providers);

  const change = (changes: Partial<ActivityFilters>) =>
    setCopy((current) => ({ ...current, ...changes }));
  const finish = (action: () => void) => () => {
    action();
    onClose();
  };

  return (
    <Modal width={500}>
      <ModalHeader>
        <ModalTitle>Filter activities</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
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
            onChange={(type) => change({ type })}
            options={toOptions(activityTypes.filter(({ isArchived }) => !isArchived))}
            value={copy.type}
          />
        </ClearAllFormGroup>
        <TagSelectGroup
          id="crops"
          isMulti
          label="Commodity"
          onChange={(crops) => change({ crops })}
          options={options.commodities}
          showBulkSelect
          value={copy.crops}
        />
        <TagSelectGroup
          id="sources"
          isMulti
          label="Activity source"
          onChange={(sources) => change({ sources })}
          options={sources}
          showBulkSelect
          value={copy.sources}
        />
        <TagSelectGroup
          id="status"
          isMulti
          label="Status"
          onChange={(status) => change({ status })}
          options={statusTags}
          showBulkSelect
          value={copy.status}
        />
        <Cluster align="start" space={Spacing.regular} style={{ flexWrap: "wrap" }}>
          <ClearAllFormGroup
            label="Start date"
            onClear={() => change({ startDate: null })}
            style={{ width: 180 }}
          >
            <DatePicker
              onChange={(startDate) => change({ startDate: startDate ?? null })}
              value={copy.startDate}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup
            label="End date"
            onClear={() => change({ endDate: null })}
            style={{ width: 180 }}
          >
            <DatePicker
              onChange={(endDate) => change({ endDate: endDate ?? null })}
              value={copy.endDate}
            />
          </ClearAllFormGroup>
        </Cluster>
        <ClearAllFormGroup label="Fields" onClear={() => change({ fields: [] })}>
          <FilterSelect
            onChange={(fields) => change({ fields })}
            options={options.fields}
            value={copy.fields}
          />
        </ClearAllFormGroup>
        <ClearAllFormGroup label="People" onClear={() => change({ people: [] })}>
          <FilterSelect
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
            onChange={(products) => change({ products })}
            options={options.products}
            value={copy.products}
          />
        </ClearAllFormGroup>
        <ClearAllFormGroup label="Equipment" onClear={() => change({ equipment: [] })}>
          <FilterSelect
            onChange={(equipment) => change({ equipment })}
            options={options.equipment}
            value={copy.equipment}
          />
        </ClearAllFormGroup>
      </ModalBody>
      <ModalFooter>
        <FilterActionButtonGroup
          apply={{ action: finish(() => updateFilters({ ...copy, search: filters.search })) }}
          cancel={{ action: onClose }}
          reset={{ action: finish(resetFilters) }}
        />
      </ModalFooter>
    </Modal>
  );
};
