/*
 * Words the questions that stand before one or several activities are deleted, and hands the
 * deletion itself to the dialog as its action.
 */
import { formatCount } from "@/lib/format";
import { confirm } from "@/ui/dialogs";

const consequences =
  "Assignees aren't notified of activity deletions. This action cannot be undone.";

/** Asks, and deletes the activities while the question stands. Rejects when the user cancels. */
export const activityBulkDeletionPrompt = (
  numberOfActivities: number,
  action?: () => Promise<unknown>,
): Promise<void> =>
  confirm({
    title: `Are you sure you want to delete ${formatCount(numberOfActivities, "activity")}?`,
    message: `This will delete all selected activities and all their associated data. ${consequences}`,
    confirm: "Delete activities",
    action,
  });

/**
 * Has fixed wording, as no count is needed for one. A caller that has nothing to do on cancel must
 * still catch the rejection, as ActivityEditor does.
 */
export const activityDeletionPrompt = (action?: () => Promise<unknown>): Promise<void> =>
  confirm({
    title: "Are you sure you want to delete this activity?",
    message: `This will delete this activity and all of its associated data. ${consequences}`,
    confirm: "Delete activity",
    action,
  });
