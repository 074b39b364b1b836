/*
 * Builds the menu of one listed activity from the connection, the user's permissions and the
 * activity's own status. Editing, copying and deleting go through the shared editor, so the button
 * must stand under an ActivityEditorProvider or the hook throws. Marking calls the status update
 * directly and opens no form.
 */
import { omit } from "lodash-es";
import { updateActivityStatus } from "@/collection/graphql/activities";
import { type OptionShape, PopoverButton } from "@/components/ro-ru/button";
import { useConnectivityChange, usePermissions } from "@/hooks";
import type { WritableActivity } from "../form/formatActivityData";
import { useActivityEditor } from "./ActivityEditor";

export type EditableActivity = WritableActivity & { id: number; isPlanned: boolean };

/** What can be done with one activity of a list. */
export const ActivityPopoverButton = ({ activity }: { activity: EditableActivity }) => {
  const { open, remove } = useActivityEditor();
  const isOnline = useConnectivityChange();
  const { canDelete } = usePermissions();
  const { id, isPlanned } = activity;

  // The data client tells of a change that fails.
  const mark = (status: "DONE" | "PLANNED") => updateActivityStatus([id], status).catch(() => {});
  const edit: OptionShape = { label: "Edit", onSelect: () => open({ activity }) };
  const deletion: OptionShape = {
    label: "Delete",
    color: "danger",
    onSelect: () => remove(activity),
  };
  // Order here is the order of the menu. Offline, a planned activity of a user who may not delete
  // gets "Mark as done" and "Copy" alone. The copy loses its id, which is how the form knows it as
  // new work.
  const options: OptionShape[] = [
    ...(isOnline ? [edit] : []),
    isPlanned
      ? { label: "Mark as done", onSelect: () => void mark("DONE") }
      : { label: "Mark as planned", onSelect: () => void mark("PLANNED") },
    { label: "Copy", onSelect: () => open({ activity: omit(activity, "id") }) },
    ...(canDelete("activities") ? [deletion] : []),
  ];
  return <PopoverButton options={options} />;
};
