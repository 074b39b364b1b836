import { omit } from "lodash-es";
import { useRef, useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { History } from "@/lib/history";
import { type QueryParams, stringify } from "@/lib/query-string";
import { getStartingFilters } from "./getStartingFilters";
import type { SelectedFilters } from "./SelectedFilters";

/** A search is for the moment, so the address goes without it. */
const getAddress = (filters: SelectedFilters) => `fields?${stringify(omit(filters, "search"))}`;

/**
 * The list's filters. They start from the address and the user's own choices, and every change is
 * written back there.
 */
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

  const [filters, setFilters] = useState(() => getFilters(urlParams));
  // Two changes may come before React draws the first one.
  const latest = useRef(filters);
  const setLatest = (next: SelectedFilters) => {
    latest.current = next;
    setFilters(next);
  };

  const onFilterUpdate = (changes: Partial<SelectedFilters>) => {
    const viewType = userConfig("fieldViewType");
    setLatest({ ...latest.current, viewType, ...changes });
    History.navigate(getAddress(latest.current), { replace: true });
  };

  const onFilterReset = () => {
    setLatest(getFilters({}));
    History.navigate("fields", { replace: true, trigger: true });
  };

  const onSortUpdate = (sortCriteria: string) => {
    userConfig("fieldSortCriteria", sortCriteria);
    onFilterUpdate({ sortCriteria });
  };

  const onViewTypeUpdate = (viewType: string) => {
    userConfig("fieldViewType", viewType);
    onFilterUpdate({ viewType });
  };

  /** The filter dialog's answer. An order chosen there holds for the list, but is not kept. */
  const onFilterApply = (changes: SelectedFilters) => {
    if (changes.viewType !== userConfig("fieldViewType")) {
      userConfig("fieldViewType", changes.viewType);
    }
    // The dialog may have opened before the typed search had reached the list.
    onFilterUpdate(omit(changes, "search"));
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
    onFilterReset,
    onSearchUpdate: (search: string) => onFilterUpdate({ search }),
    onSortUpdate,
    onViewTypeUpdate,
  };
};
