/*
 * Lays out the search box, the filter button and, except on phones, the sort buttons. All of them
 * write to the same shared filters through updateFilters. On a phone the order is chosen in the
 * filter modal instead.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { FilterControlsContainer, SortByLabel } from "@/components/ro-ru/filter-bar";
import { Cluster } from "@/components/ro-ru/page";
import { Search } from "@/components/ro-ru/picker";
import { useViewType } from "@/hooks/useViewType";
import { ActivityFilterButton } from "./ActivityFilterButton";
import { toAddress } from "./ActivityFilters";
import { ActivitySortControl } from "./ActivitySortControl";
import { useActivityFilters } from "./useActivityFilters";

/** Search, filters and order of the list. */
export const ActivityFilterBar = () => {
  // Both resets and the address form go into the key of the search box. A changed key mounts a
  // new, empty box. The address form leaves the search text out, so typing doesn't remount it, and
  // resets covers a reset that changes no other filter.
  const { filters, resets, updateFilters } = useActivityFilters();
  const isPhone = useViewType() === "mobile";
  return (
    // A tablet has no room for all of it in one row.
    <Cluster between space={Spacing.small} style={{ flexWrap: "wrap" }}>
      <FilterControlsContainer>
        <Search
          // Another filter ends the search.
          key={JSON.stringify([resets, toAddress(filters)])}
          onChange={(text) => updateFilters({ search: text.trim() })}
        />
        <ActivityFilterButton />
      </FilterControlsContainer>
      {!isPhone && (
        <Cluster space="0.5rem">
          <SortByLabel>Sort by</SortByLabel>
          <ActivitySortControl
            onChange={(sortCriteria) => updateFilters({ sortCriteria })}
            value={filters.sortCriteria}
            variant="buttons"
          />
        </Cluster>
      )}
    </Cluster>
  );
};
