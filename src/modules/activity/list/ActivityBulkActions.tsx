/*
 * Shows a bar that ticks activities by group and deletes the ticked ones. The groups are computed
 * from the filtered activities, while the ticks live in the shared bulk selection. Buttons replace
 * nothing by themselves: they hand a list of ids to that selection, and the bar shows its count
 * and contents. Deleting asks first and then works on the ids that were ticked at that render.
 */
import { useMemo } from "react";
import { deleteActivities } from "@/collection/graphql/activities";
import { activityBulkDeletionPrompt } from "@/components/activity/list";
import { BulkActions } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import type { IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions, useViewType } from "@/hooks";
import { formatCount } from "@/lib/format";
import { useActivitiesProvider } from "./useActivitiesProvider";
import { useActivityBulkSelection } from "./useActivityBulkSelection";
import type { ListedActivity } from "./useAugmentedActivities";

/**
 * One button that ticks the activities for which picks is true. Presets may overlap, as an
 * activity can be both planned and overdue.
 */
interface Preset {
  label: string;
  icon?: IconName;
  picks: (activity: ListedActivity) => boolean;
}

const presets: Preset[] = [
  { label: "Done", picks: ({ isDone }) => isDone },
  { label: "Planned", picks: ({ isPlanned }) => isPlanned },
  { label: "Overdue", picks: ({ isOverdue }) => isOverdue },
  { label: "Cancelled", picks: ({ isCancelled }) => isCancelled },
  { label: "AAR", icon: "aar", picks: ({ isAAR }) => Boolean(isAAR) },
  {
    label: "Integrations",
    icon: "integrations",
    // The flag may be missing, and picks has to return a real boolean.
    picks: ({ isMachineData }) => Boolean(isMachineData),
  },
];

const styles = kitStyleSheet.create({
  /** As high as the buttons, and kept free: the first tick must not move the rows. */
  place: {
    display: "flow-root",
    marginTop: `-${Spacing.large}`,
    minHeight: 56,
    "@media print": { display: "none" },
  },
  /** Stays in sight of the rows that are ticked further down. */
  bar: { backgroundColor: UIColors.white, position: "sticky", top: 0, zIndex: 1 },
});

/**
 * Kept outside the component because it needs none of its state.
 */
const idOf = ({ id }: ListedActivity) => id;

/** What can be done with the ticked activities at once. */
export const ActivityBulkActions = () => {
  const { filteredActivities } = useActivitiesProvider();
  const selection = useActivityBulkSelection();
  const isPhone = useViewType() === "mobile";
  const { canDelete } = usePermissions();
  // A preset that would tick nothing among the filtered activities isn't offered.
  const offered = useMemo(
    () => presets.filter(({ picks }) => filteredActivities.some(picks)),
    [filteredActivities],
  );

  const ids = selection.items();
  const status = formatCount(ids.length, "activity");
  // The ticks are cleared only after the promise succeeds. If it is rejected they stay, so the
  // user can try again, and the empty handler keeps the rejection from going unhandled.
  const remove = () =>
    activityBulkDeletionPrompt(ids.length, () => deleteActivities(ids)).then(
      () => selection.clear(),
      () => {},
    );
  // Stands after the hooks, which React needs to run in the same order at every render. On a phone
  // the bar appears with the first tick, so no room is kept for it there.
  if (!canDelete("activities") || (isPhone && !ids.length)) return null;
  return (
    <div className={kitStyleSheet.css(styles.place, ids.length > 0 && styles.bar)}>
      <BulkActions
        danger={{ action: remove }}
        options={[
          { label: "All", onClick: () => selection.reconstitute(filteredActivities.map(idOf)) },
          { label: "None", onClick: () => selection.clear() },
          ...offered.map(({ icon, label, picks }) => ({
            icon,
            label,
            // Passes the ids of the filtered activities that fit, so rows hidden by a filter
            // aren't ticked by it.
            onClick: () => selection.reconstitute(filteredActivities.filter(picks).map(idOf)),
          })),
        ]}
        selection={ids}
        selectionStatus={status}
      />
    </div>
  );
};
