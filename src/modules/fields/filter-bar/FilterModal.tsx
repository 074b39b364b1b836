import { useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import { Select } from "@/components/ro-ru/choice";
import { FilterActionButtonGroup } from "@/components/ro-ru/filter-bar";
import { FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { SelectedFilters } from "../filters/SelectedFilters";
import { sortOptions } from "../filters/sortOptions";
import { useHasMachineData } from "../useHasMachineData";
import { DisplayMode } from "./DisplayMode";
import { FilterTags } from "./FilterTags";
import { getFilterChoices } from "./getFilterChoices";

interface FilterModalProps {
  selectedFilters: SelectedFilters;
  year: number;
  onClose: () => void;
  onFilterReset: () => void;
  onSubmit: (filters: SelectedFilters) => void;
}

const irrigationChoices = [
  { label: "Irrigated", value: "irrigation_true" },
  { label: "Not irrigated", value: "irrigation_false" },
];

const providerChoices = [
  { label: "Climate Field View", value: "CLIMATE" },
  { label: "John Deere Operations Center", value: "JOHN_DEERE" },
];

const styles = kitStyleSheet.create({
  // On wider screens the list's own bar has these. A window of half a screen is 60rem wide.
  narrow: { "@media (min-width: 60.0625rem)": { display: "none" } },
});

/** The field list's filters. The list hears of them when they are applied. */
export const FilterModal = ({
  selectedFilters,
  year,
  onClose,
  onFilterReset,
  onSubmit,
}: FilterModalProps) => {
  const [filters, setFilters] = useState(selectedFilters);
  const change = (changes: Partial<SelectedFilters>) => setFilters({ ...filters, ...changes });
  const { fields = [] } = useFieldData();
  const { crops } = useYearFieldCrops(year);
  const hasMachineData = useHasMachineData();

  const groups = getFilterChoices(fields.map(({ group }) => group));
  const commodities = getFilterChoices(crops.map(({ commodity }) => commodity));
  const narrow = kitStyleSheet.css(styles.narrow);

  return (
    <Modal width={500}>
      <ModalHeader>
        <ModalTitle>Filters</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <FormGroup className={narrow} label="Sort by">
          <Select
            block
            name="sortCriteria"
            options={sortOptions}
            value={filters.sortCriteria}
            onChange={(_event, { sortCriteria }) => change({ sortCriteria })}
          />
        </FormGroup>
        <FilterTags
          id="groups"
          label="Field groups"
          options={groups}
          value={filters.groups}
          onChange={(groups) => change({ groups })}
        />
        <FilterTags
          id="commodities"
          label="Commodities"
          options={commodities}
          value={filters.commodities}
          onChange={(commodities) => change({ commodities })}
        />
        <FilterTags
          id="irrigation"
          label="Irrigation"
          options={irrigationChoices}
          value={filters.irrigation}
          onChange={(irrigation) => change({ irrigation })}
        />
        {hasMachineData && (
          <FilterTags
            id="providers"
            label="Providers"
            options={providerChoices}
            value={filters.providers}
            onChange={(providers) => change({ providers })}
          />
        )}
        <div className={narrow}>
          <DisplayMode viewType={filters.viewType} onChange={(viewType) => change({ viewType })} />
        </div>
      </ModalBody>
      <ModalFooter>
        <FilterActionButtonGroup
          apply={{ action: () => onSubmit(filters) }}
          cancel={{ action: onClose }}
          reset={{ action: onFilterReset }}
        />
      </ModalFooter>
    </Modal>
  );
};
