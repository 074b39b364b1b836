/*
 * Lays out the controls above the field list, with a summary of the listed land under them, and
 * keeps no state of its own. The values shown come from `selectedFilters`, and each control
 * reports a change through its own callback, so a choice shows only once the parent passes new
 * filters down. Fields and crops go unchanged to the summary, which is also told whether the list
 * is narrowed by commodity.
 */
import { pick } from "lodash-es";
import type { ComponentProps } from "react";
import { FilterButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { DropdownMenu } from "@/components/ro-ru/dropdown";
import { FiltersContainer, filterBarStyles, getFilterCount } from "@/components/ro-ru/filter-bar";
import { Search } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import type { SelectedFilters } from "../filters/SelectedFilters";
import { sortOptions } from "../filters/sortOptions";
import { FieldSummary } from "./FieldSummary";
import { ViewTypeButtons } from "./ViewTypeButtons";

/**
 * `areChosenByCrop` is left out because it is worked out here from the selected commodities. A
 * caller could otherwise pass a value that contradicts the filters.
 */
interface FilterBarProps extends Omit<ComponentProps<typeof FieldSummary>, "areChosenByCrop"> {
  /** How often all filters were cleared, and the search with them. */
  resets: number;
  selectedFilters: SelectedFilters;
  onFilterButtonClick: () => void;
  onSearchUpdate: (search: string) => void;
  onSortUpdate: (sortCriteria: string) => void;
  onViewTypeUpdate: (viewType: string) => void;
}

const styles = kitStyleSheet.create({
  bar: { display: "grid", gap: Spacing.regular, gridTemplateColumns: "minmax(0, 1fr)" },
  controls: {
    flexGrow: 1,
    gap: Spacing.regular,
    minWidth: 0,
    // The search box gives way on a phone.
    "> form": { minWidth: 0 },
    [largeText]: { alignItems: "stretch", flexDirection: "column" },
  },
});

/**
 * Search, order and view are left out, so that typing a search does not raise the number on the
 * filter button.
 */
const countFilters = (filters: SelectedFilters) =>
  getFilterCount(pick(filters, ["commodities", "groups", "irrigation", "providers"]));

/** The head of the field list: search, filters, view and order, and a summary of what is listed. */
export const FilterBar = ({
  crops,
  cropsState,
  fields,
  resets,
  selectedFilters,
  totalFieldCount,
  onFilterButtonClick,
  onSearchUpdate,
  onSortUpdate,
  onViewTypeUpdate,
}: FilterBarProps) => {
  const { search, sortCriteria, viewType } = selectedFilters;
  const { css } = kitStyleSheet;
  // `resets` is the key of the search box: a new number makes React mount a fresh one, which drops
  // any state that the old one held. The value alone would not do that.
  return (
    <div className={css(styles.bar)}>
      <FiltersContainer>
        <div className={css(filterBarStyles.filterBar_controls, styles.controls)}>
          <Search key={resets} value={search} onChange={onSearchUpdate} />
          <FilterButton filterCount={countFilters(selectedFilters)} onClick={onFilterButtonClick} />
          <ViewTypeButtons viewType={viewType} onChange={onViewTypeUpdate} />
        </div>
        <div className={css(filterBarStyles.filterBar_controls, filterBarStyles.hide_on_mobile)}>
          <span className={css(filterBarStyles.filterBar_text)}>Sort by</span>
          <DropdownMenu options={sortOptions} value={sortCriteria} onChange={onSortUpdate} />
        </div>
      </FiltersContainer>
      <FieldSummary
        areChosenByCrop={selectedFilters.commodities.length > 0}
        crops={crops}
        cropsState={cropsState}
        fields={fields}
        totalFieldCount={totalFieldCount}
      />
    </div>
  );
};
