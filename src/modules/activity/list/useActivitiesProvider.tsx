import { createContext, type ReactNode, useContext, useDeferredValue, useMemo } from "react";
import { filterActivities } from "../filters/filterActivities";
import { useActivityFilters } from "../filters/useActivityFilters";
import { type ActivityGroups, groupActivities } from "./groupActivities";
import { type ListedActivity, useAugmentedActivities } from "./useAugmentedActivities";

interface ActivityList extends ReturnType<typeof useAugmentedActivities> {
  filteredActivities: readonly ListedActivity[];
  groupedActivities: ActivityGroups;
  /** By which they are grouped. */
  sortCriteria: string;
  /** The search counts as none. */
  totalAppliedFilters: number;
  totalFilteredActivities: number;
}

const ActivitySummaryContext = createContext<ActivityList | null>(null);

/** The activities of the page: all, those that pass the filters, and their groups. */
export const useActivitiesProvider = (): ActivityList => {
  const list = useContext(ActivitySummaryContext);
  if (!list) throw new Error("Invalid context: ActivitySummaryContext expected");
  return list;
};

const none: readonly ListedActivity[] = [];

/** Filters and groups the activities of the crop year once for all who show them. */
export const ActivityListProvider = ({ children }: { children: ReactNode }) => {
  // The page stays quick to answer; a long list follows.
  const augmented = useDeferredValue(useAugmentedActivities());
  const filters = useDeferredValue(useActivityFilters().filters);
  const all = augmented.allActivities ?? none;

  const narrowed = useMemo(() => {
    const { appliedFilterCount, filteredActivities } = filterActivities(all, filters);
    return {
      filteredActivities,
      groupedActivities: groupActivities(filteredActivities, filters.sortCriteria),
      sortCriteria: filters.sortCriteria,
      totalAppliedFilters: appliedFilterCount,
      totalFilteredActivities: filteredActivities.length,
    };
  }, [all, filters]);

  return (
    <ActivitySummaryContext.Provider value={{ ...augmented, ...narrowed }}>
      {children}
    </ActivitySummaryContext.Provider>
  );
};
