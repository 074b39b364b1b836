/*
 * Joins a list's filters to the bar and to the window. The bar sends search and order to `list` as
 * changes of one field, while the window gets the filters with the functions to change or reset
 * them. Only whether the window is open is kept here.
 */
import { omit } from "lodash-es";
import type { ReactNode } from "react";
import { useBoolean } from "@/hooks/useBoolean";
import type { ListFilters } from "@/hooks/useListFilters";
import { Filters, type FiltersProps } from "./Filters";
import type { FilterWindow } from "./ListFilterModal";

interface BarFilters {
  search: string;
  sortCriteria?: string;
}

interface FilterBarProps<Chosen extends BarFilters>
  extends Pick<FiltersProps, "searchPlaceholder" | "sortOptions"> {
  /** What `useListFilters` returns. */
  list: ListFilters<Chosen>;
  /** Draws a `ListFilterModal`, to which it hands on what it gets. */
  drawWindow: (window: FilterWindow<Chosen>) => ReactNode;
}

/** The bar above a list, and the window behind its filter button. */
export const FilterBar = <Chosen extends BarFilters>({
  drawWindow,
  list,
  ...bar
}: FilterBarProps<Chosen>) => {
  // The window is drawn only while open, so ListFilterModal starts each time without pending
  // changes.
  const [isOpen, { off: close, on: open }] = useBoolean();
  // `resets` is the bar's key: a new value mounts it afresh, with the search box filled from
  // `filters`.
  const { change, filters, resets }: ListFilters<BarFilters> = list;
  return (
    <>
      <Filters
        {...bar}
        key={resets}
        filters={omit(filters, ["search", "sortCriteria"])}
        search={filters.search}
        setSearch={(search) => change({ search })}
        setShowFilterModal={open}
        setSortCriteria={(sortCriteria) => change({ sortCriteria })}
        sortCriteria={filters.sortCriteria}
      />
      {isOpen &&
        drawWindow({
          filters: list.filters,
          onApply: list.change,
          onClear: list.reset,
          onClose: close,
        })}
    </>
  );
};
