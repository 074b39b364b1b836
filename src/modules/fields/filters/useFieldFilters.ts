import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { useListFilters } from "@/hooks/useListFilters";
import type { QueryParams } from "@/lib/query-string";
import { getStartingFilters } from "./getStartingFilters";
import type { SelectedFilters } from "./SelectedFilters";

/** The list's filters. They start from the address and the user's own choices. */
export const useFieldFilters = (
  urlParams: QueryParams,
  allFields: readonly BasicFieldFragment[],
) => {
  const userConfig = useUserConfig();
  const getFilters = (params: QueryParams) =>
    getStartingFilters(params, {
      sortCriteria: userConfig("fieldSortCriteria"),
      viewType: userConfig("fieldViewType"),
    });
  const { change, filters, reset, resets } = useListFilters(getFilters, {
    address: "fields",
    query: urlParams,
  });

  const onFilterUpdate = (changes: Partial<SelectedFilters>) =>
    change({ viewType: userConfig("fieldViewType"), ...changes });

  const onSortUpdate = (sortCriteria: string) => {
    userConfig("fieldSortCriteria", sortCriteria);
    onFilterUpdate({ sortCriteria });
  };

  const onViewTypeUpdate = (viewType: string) => {
    userConfig("fieldViewType", viewType);
    onFilterUpdate({ viewType });
  };

  /** The filter dialog's answer. An order chosen there holds for the list, but is not kept. */
  const onFilterApply = (changes: Partial<SelectedFilters>) => {
    if (changes.viewType) userConfig("fieldViewType", changes.viewType);
    onFilterUpdate(changes);
  };

  const groupIds = new Set(allFields.map(({ group }) => group?.id));
  return {
    selectedFilters: {
      ...filters,
      // Nobody could untick a group that has been deleted.
      groups: filters.groups.filter((id) => groupIds.has(id)),
      // The view is always the user's own choice: if it can't be saved, the list goes back with it.
      viewType: userConfig("fieldViewType"),
    },
    onFilterApply,
    onFilterReset: reset,
    onSearchUpdate: (search: string) => onFilterUpdate({ search }),
    onSortUpdate,
    onViewTypeUpdate,
    resets,
  };
};
