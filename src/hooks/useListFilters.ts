import { omit } from "lodash-es";
import { useRef, useState } from "react";
import { History } from "@/lib/history";
import { type QueryParams, stringify } from "@/lib/query-string";

interface KeptInAddress<Filters> {
  /** The list's own, as "gates". */
  address: string;
  /** What the list was opened with; its route is given it. */
  query?: QueryParams;
  /** What the address holds of the filters: all but the search, which is for the moment. */
  toQuery?: (filters: Filters) => object;
}

export interface ListFilters<Filters> {
  filters: Filters;
  /** Lays its changes over the filters. */
  change(changes: Partial<Filters>): void;
  /** Sets them back to what they are without an address. */
  reset: () => void;
  /** Counts the resets. As the key of the search box it empties that as well. */
  resets: number;
}

const withoutSearch = (filters: object) => omit(filters, "search");

/**
 * What a list is narrowed to, and how it is ordered.
 *
 * Kept in the address, the list outlives a reload and can be shared. The screen stays as it is while
 * the address changes, so nobody is interrupted while typing a search.
 */
export const useListFilters = <Filters extends object>(
  read: (query: QueryParams) => Filters,
  kept?: KeptInAddress<Filters>,
): ListFilters<Filters> => {
  const [filters, setFilters] = useState(() => read(kept?.query ?? {}));
  const [resets, setResets] = useState(0);
  // Two changes may come before React draws the first one.
  const latest = useRef(filters);

  const show = (next: Filters) => {
    latest.current = next;
    setFilters(next);
  };
  const writeAddress = (query: string) => {
    if (!kept) return;
    History.navigate(query ? `${kept.address}?${query}` : kept.address, { replace: true });
  };

  const toQuery = kept?.toQuery ?? withoutSearch;
  return {
    filters,
    change: (changes) => {
      const before = stringify(toQuery(latest.current));
      const next = { ...latest.current, ...changes };
      show(next);
      const query = stringify(toQuery(next));
      // A search alone leaves an address as it is that doesn't spell out the usual order.
      if (query !== before) writeAddress(query);
    },
    reset: () => {
      show(read({}));
      writeAddress("");
      setResets((count) => count + 1);
    },
    resets,
  };
};
