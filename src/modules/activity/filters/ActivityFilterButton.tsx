/*
 * Shows a button with the number of applied filters and a menu of quick filters behind it. A quick
 * filter replaces the current filters with the defaults plus its own changes, and "Custom
 * filters…" opens the full modal. The check mark in the menu is not stored: it is worked out on
 * each render by comparing the current filters with each quick filter.
 */
import { isEqual } from "lodash-es";
import { useState } from "react";
import { Button, FilterButton } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { loadModal } from "@/components/ro-ru/modal";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { toLocalDay } from "@/lib/toLocalDay";
import { useActivitiesProvider } from "../list/useActivitiesProvider";
import type { ActivityFilters } from "./ActivityFilters";
import { useActivityFilters } from "./useActivityFilters";

const styles = kitStyleSheet.create({
  item: {
    display: "flex",
    fontWeight: Typography.weights.regular,
    justifyContent: "space-between",
    marginBottom: Spacing.xsmall,
    width: "100%",
    ":last-child": { marginBottom: 0 },
  },
});

interface MenuItemProps {
  children: string;
  color?: "danger" | "primary";
  onClick: () => void;
  selected?: boolean;
}

/**
 * A selected entry has its check mark on the right, pushed to the edge by the item style.
 */
const MenuItem = ({ children, color = "primary", onClick, selected = false }: MenuItemProps) => (
  <Button
    className={kitStyleSheet.css(styles.item)}
    color={color}
    icon={selected ? "check" : undefined}
    iconRight={selected}
    link
    onClick={onClick}
  >
    {children}
  </Button>
);

/**
 * The modal's code is imported on demand, apart from the code of this button.
 */
const ActivityFilterModal = loadModal(
  async () => (await import("./ActivityFilterModal")).ActivityFilterModal,
);

/** Sunday to Saturday. */
const getWeek = (now = new Date()) => {
  // The Date constructor carries days across the ends of months and years. On Wednesday 15 May
  // 2024, 15 - 3 + 0 gives Sunday the 12th and 15 - 3 + 6 gives Saturday the 18th.
  const dayAfterSunday = (days: number) =>
    toLocalDay(new Date(now.getFullYear(), now.getMonth(), now.getDate() - now.getDay() + days));
  return { endDate: dayAfterSunday(6), startDate: dayAfterSunday(0) };
};

/** The filters that are wanted most, and the way to all others. */
export const ActivityFilterButton = () => {
  const { currentUser } = useAuth();
  const { defaults, filters, resetFilters, updateFilters } = useActivityFilters();
  const { totalAppliedFilters } = useActivitiesProvider();
  const [isOpen, setOpen] = useState(false);

  // Lists here must be in sorted order, because isSet sorts the current list before it compares
  // the two.
  const quickFilters: [label: string, changes: Partial<ActivityFilters>][] = [
    ["Assigned to me", { people: currentUser ? [currentUser.id] : [] }],
    ["Overdue activities", { status: ["OVERDUE"] }],
    ["Due this week", { ...getWeek(), status: ["OVERDUE", "PLANNED"] }],
  ];
  // The count must match as well, so that a quick filter with something added no longer counts as
  // set. "Due this week" has three keys and needs exactly three applied filters.
  const isSet = (changes: Partial<ActivityFilters>) =>
    totalAppliedFilters === Object.keys(changes).length &&
    Object.entries(changes).every(([key, value]) => {
      // The list is copied before sorting, since sort works in place and would change the shared
      // filters.
      const current = filters[key as keyof ActivityFilters];
      return isEqual(Array.isArray(current) ? [...current].sort() : current, value);
    });
  // Marks "Custom filters…" when filters are applied that match none of the quick ones.
  const hasOwnFilters = totalAppliedFilters > 0 && !quickFilters.some(([, each]) => isSet(each));

  return (
    <>
      <Popover
        content={
          <>
            {quickFilters.map(([label, changes]) => (
              <MenuItem
                key={label}
                onClick={() => updateFilters({ ...defaults, ...changes })}
                selected={isSet(changes)}
              >
                {label}
              </MenuItem>
            ))}
            <MenuItem onClick={() => setOpen(true)} selected={hasOwnFilters}>
              Custom filters…
            </MenuItem>
            <MenuItem color="danger" onClick={resetFilters}>
              Clear all filters
            </MenuItem>
          </>
        }
        placement="bottom-end"
      >
        <FilterButton filterCount={totalAppliedFilters} />
      </Popover>
      {isOpen && <ActivityFilterModal onClose={() => setOpen(false)} />}
    </>
  );
};
