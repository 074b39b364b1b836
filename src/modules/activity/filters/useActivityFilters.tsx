import { isEqual } from "lodash-es";
import { createContext, type ReactNode, useContext } from "react";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { useListFilters } from "@/hooks/useListFilters";
import type { QueryParams } from "@/lib/query-string";
import {
  type ActivityFilters,
  getDefaultActivityFilters,
  readFilters,
  toAddress,
} from "./ActivityFilters";

interface ActivityFiltersValue {
  filters: ActivityFilters;
  /** What no filter narrows, in the order that the user has saved. */
  defaults: ActivityFilters;
  updateFilters: (changes: Partial<ActivityFilters>) => void;
  resetFilters: () => void;
  /** Counts the resets. */
  resets: number;
}

const ActivityFiltersContext = createContext<ActivityFiltersValue | null>(null);

/** The filters of the list of activities. */
export const useActivityFilters = (): ActivityFiltersValue => {
  const value = useContext(ActivityFiltersContext);
  if (!value) throw new Error("Invalid context: ActivityFiltersContext expected");
  return value;
};

interface ProviderProps {
  children: ReactNode;
  /** The query of the page's address. */
  params: QueryParams;
}

/** Keeps the filters, also in the address. Another filter ends the search. */
export const ActivityFiltersProvider = ({ children, params }: ProviderProps) => {
  const sortCriteria = useUserConfig()("activitySortCriteria");
  const { change, filters, reset, resets } = useListFilters(
    (query) => readFilters(query, sortCriteria),
    { address: "activity", query: params, toQuery: toAddress },
  );

  const defaults = getDefaultActivityFilters(sortCriteria);
  const updateFilters = (changes: Partial<ActivityFilters>) => {
    const isSearch = isEqual(toAddress({ ...filters, ...changes }), toAddress(filters));
    change(isSearch ? changes : { ...changes, search: "" });
  };

  return (
    <ActivityFiltersContext.Provider
      value={{ defaults, filters, resetFilters: reset, resets, updateFilters }}
    >
      {children}
    </ActivityFiltersContext.Provider>
  );
};
