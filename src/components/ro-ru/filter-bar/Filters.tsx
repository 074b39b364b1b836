/*
 * Draws a list's search box, filter button and sort menu, each only if `setSearch`, `filters` or a
 * non-empty `sortOptions` asks for it. The values come from the owner and changes go back through
 * the callbacks. Searches are held back first, while a click on the filter button or a new order
 * is passed on directly.
 */
import { FilterButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { DropdownMenu } from "@/components/ro-ru/dropdown";
import { Search } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useDebouncedReport } from "@/hooks/useDebouncedReport";
import { FilterControlsContainer } from "./FilterControlsContainer";
import { FiltersContainer } from "./FiltersContainer";
import { filterBarStyles } from "./filterBarStyles";
import { getFilterCount } from "./getFilterCount";

const searchStyle = { marginRight: Spacing.xsmall };

export type FiltersProps = {
  /** Shows the filter button with the count of those set. */
  filters?: object;
  search?: string;
  searchPlaceholder?: string;
  /** Shows the search box. */
  setSearch?: (search: string) => void;
  /**
   * Gets true alone from here: closing is up to the owner.
   */
  setShowFilterModal?: (isShown: boolean) => void;
  sortOptions?: { label: string; value: string }[];
  sortCriteria?: string;
  setSortCriteria?: (sortCriteria: string) => void;
};

/** The bar of a list: its search, filters and order. */
export const Filters = ({
  filters,
  search,
  searchPlaceholder,
  setSearch,
  setShowFilterModal,
  sortOptions = [],
  sortCriteria = "",
  setSortCriteria = () => {},
}: FiltersProps) => {
  // Runs even without `setSearch`, because React needs the same hooks on every drawing; no search
  // box is there to use it then.
  const reportSearch = useDebouncedReport(setSearch, 500);
  const { css } = kitStyleSheet;

  // With `filters` the sort menu is hidden up to 60rem, where FilterOrder can take its place in
  // the window. Without them there is no filter button, so the menu stays. An empty object still
  // shows the button.
  return (
    <FiltersContainer>
      <FilterControlsContainer>
        {setSearch && (
          <Search
            value={search}
            onChange={reportSearch}
            placeholder={searchPlaceholder}
            style={searchStyle}
          />
        )}
        {filters && (
          <FilterButton
            filterCount={getFilterCount(filters)}
            onClick={() => setShowFilterModal?.(true)}
          />
        )}
      </FilterControlsContainer>
      {sortOptions.length > 0 && (
        <div
          className={css(
            filterBarStyles.filterBar_controls,
            filters && filterBarStyles.hide_on_mobile,
          )}
        >
          <span className={css(filterBarStyles.filterBar_text)}>Sort by</span>
          <DropdownMenu options={sortOptions} value={sortCriteria} onChange={setSortCriteria} />
        </div>
      )}
    </FiltersContainer>
  );
};
