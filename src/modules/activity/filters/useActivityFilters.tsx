import { isEqual } from "lodash-es";
import { createContext, type ReactNode, useContext, useState } from "react";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { History } from "@/lib/history";
import { type QueryParams, stringify } from "@/lib/query-string";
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

/**
 * Keeps the filters, and writes them to the address, so that a filtered list outlives a reload and
 * can be shared. Another filter ends the search.
 */
export const ActivityFiltersProvider = ({ children, params }: ProviderProps) => {
  const sortCriteria = useUserConfig()("activitySortCriteria");
  const [filters, setFilters] = useState(() => readFilters(params, sortCriteria));
  const defaults = getDefaultActivityFilters(sortCriteria);

  const write = (next: ActivityFilters, address: object) => {
    setFilters(next);
    const query = stringify(address);
    History.navigate(query ? `activity?${query}` : "activity", { replace: true });
  };
  const updateFilters = (changes: Partial<ActivityFilters>) => {
    const next = { ...filters, ...changes };
    const address = toAddress(next);
    if (isEqual(address, toAddress(filters))) setFilters(next);
    else write({ ...next, search: "" }, address);
  };

  return (
    <ActivityFiltersContext.Provider
      value={{
        defaults,
        filters,
        resetFilters: () => write(defaults, {}),
        updateFilters,
      }}
    >
      {children}
    </ActivityFiltersContext.Provider>
  );
};
