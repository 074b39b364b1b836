import { createContext, type ReactNode, useContext, useEffect, useEffectEvent } from "react";
import { useImmutableSet } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { toAddress } from "../filters/ActivityFilters";
import { useActivityFilters } from "../filters/useActivityFilters";

type Selection = ReturnType<typeof useImmutableSet<number>>;

const ActivityBulkSelectionContext = createContext<Selection | null>(null);

/** The ids of the ticked activities. */
export const useActivityBulkSelection = (): Selection => {
  const selection = useContext(ActivityBulkSelectionContext);
  if (!selection) throw new Error("Invalid context: ActivityBulkSelectionContext expected");
  return selection;
};

/**
 * Holds one selection for the page. A search may hide some of it; another year, filter or order
 * empties it.
 */
export const ActivityBulkSelectionProvider = ({ children }: { children: ReactNode }) => {
  const selection = useImmutableSet<number>();
  const [cropYear] = useCurrentCropYear();
  const { filters } = useActivityFilters();
  const list = JSON.stringify([cropYear, toAddress(filters)]);

  const clear = useEffectEvent(() => {
    if (selection.size) selection.clear();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list has a selection of its own
  useEffect(() => clear(), [list]);

  return (
    <ActivityBulkSelectionContext.Provider value={selection}>
      {children}
    </ActivityBulkSelectionContext.Provider>
  );
};
