/*
 * Fills the filter dialog with its controls and the choices they offer. Groups and commodities are
 * gathered from the farm's own records, while orders, irrigation and providers come from fixed
 * lists. Inside the dialog, the controls read the `filters` given to the render function and
 * report to `change`; they don't touch `selectedFilters`, which only supplies the dialog and the
 * commodities chosen before.
 */
import { sortBy, uniqBy } from "lodash-es";
import { useCommodities } from "@/collection/graphql/commodities";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { irrigationOptions } from "@/components/field/irrigationOptions";
import {
  FilterOrder,
  FilterTags,
  filterBarStyles,
  ListFilterModal,
} from "@/components/ro-ru/filter-bar";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasMachineData } from "@/hooks/useHasMachineData";
import type { SelectedFilters } from "../filters/SelectedFilters";
import { sortOptions } from "../filters/sortOptions";
import { DisplayMode } from "./DisplayMode";

interface FilterModalProps {
  /** The farm's crops of the list's year. */
  crops: readonly FieldCropFragment[];
  /** The farm's fields, before any filter. */
  fields: readonly BasicFieldFragment[];
  selectedFilters: SelectedFilters;
  onClose: () => void;
  onFilterReset: () => void;
  /**
   * The changes may name just some of the filters, so the receiver has to keep the others as they
   * are.
   */
  onSubmit: (changes: Partial<SelectedFilters>) => void;
}

/**
 * The values are compared with a field's `provider` exactly as written, so they must match the
 * spelling in the data. The labels are only for display.
 */
const providerChoices = [
  { label: "Climate Field View", value: "CLIMATE" },
  { label: "John Deere Operations Center", value: "JOHN_DEERE" },
];

/**
 * What field groups and commodities have in common, so that one function can turn either into
 * choices.
 */
interface Named {
  id: number;
  name: string;
}

/**
 * Many fields share a group and many crops a commodity, so repeats are removed by id before
 * sorting. Going by id keeps two groups of the same name apart: "North" with ids 3 and 8 gives two
 * choices.
 */
const getChoices = (records: readonly Named[]) =>
  sortBy(uniqBy(records, "id"), "name").map(({ id, name }) => ({ label: name, value: id }));

/** The field list's filters. The list hears of them when they are applied. */
export const FilterModal = ({
  crops,
  fields,
  selectedFilters,
  onClose,
  onFilterReset,
  onSubmit,
}: FilterModalProps) => {
  // The filters hold only ids, but a choice needs a name as well.
  const { getCommodityById } = useCommodities();
  const hasMachineData = useHasMachineData();

  // The empty array makes `flatMap` drop fields without a group: groups 3, null and 3 become 3 and
  // 3, and then a single choice.
  const groups = getChoices(fields.flatMap(({ group }) => group ?? []));
  // A commodity chosen in another year may not grow in this one, and can still be given up.
  const chosen = selectedFilters.commodities.flatMap((id) => getCommodityById(id) ?? []);
  // A chosen commodity that does grow this year is in this array twice, and `getChoices` leaves
  // one of the two.
  const commodities = getChoices([...crops.map(({ commodity }) => commodity), ...chosen]);

  // Each control hands `change` just the one key it is in charge of. In the `onChange` handlers,
  // `groups` and `commodities` are the newly selected ids and hide the lists of choices of the
  // same names.
  return (
    <ListFilterModal
      filters={selectedFilters}
      onApply={onSubmit}
      onClear={onFilterReset}
      onClose={onClose}
      title="Filters"
    >
      {(filters, change) => (
        <>
          <FilterOrder
            options={sortOptions}
            value={filters.sortCriteria}
            onChange={(sortCriteria) => change({ sortCriteria })}
          />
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
            options={irrigationOptions}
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
          <div className={kitStyleSheet.css(filterBarStyles.narrowOnly)}>
            <DisplayMode
              viewType={filters.viewType}
              onChange={(viewType) => change({ viewType })}
            />
          </div>
        </>
      )}
    </ListFilterModal>
  );
};
