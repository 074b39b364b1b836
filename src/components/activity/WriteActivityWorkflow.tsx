import { useRef, useState } from "react";
import { loadModal } from "@/components/ro-ru/modal";
import type { ActivityDefaults, WritableActivity } from "./form/formatActivityData";
import { NotifyUserModal } from "./NotifyUserModal";
import type { SaveResult, WriteActivityResult } from "./WriteActivityResult";

export interface WriteActivityWorkflowProps {
  /** Is edited, or copied if it comes without its id. */
  activity?: WritableActivity;
  /** What a new activity starts with. */
  defaults?: ActivityDefaults;
  /** Is called in the end, also when the user gives up. The caller then takes the workflow away. */
  onCompletion?: (result: WriteActivityResult) => void;
  /** Is asked for by a button that only edited activities have. */
  onDelete?: () => void;
}

const ActivityAddEditModal = loadModal(
  async () => (await import("./form/ActivityAddEditModal")).ActivityAddEditModal,
);

const describeSave = (save: SaveResult): WriteActivityResult => {
  const activities = save.type === "create" ? save.activities : [save.activity];
  const [first, ...others] = activities.filter((activity) => activity != null);
  return {
    activityDescriptor:
      save.type === "create"
        ? { action: "create", activities, wasCompleted: true }
        : { action: "update", activity: save.activity, wasCompleted: true },
    notificationDescriptor: {
      activityCount: first ? others.length + 1 : 0,
      wasCompleted: false,
      ...(save.shouldNotify && { recipientId: first?.people[0]?.id }),
    },
    wasFullyCompleted: true,
  };
};

const cancelled: WriteActivityResult = {
  activityDescriptor: { wasCompleted: false },
  notificationDescriptor: { wasCompleted: false },
  wasFullyCompleted: false,
};

/** Logs, assigns, copies or edits work, and tells the person who is to do it. */
export const WriteActivityWorkflow = ({
  activity,
  defaults,
  onCompletion,
  onDelete,
}: WriteActivityWorkflowProps) => {
  const [phase, setPhase] = useState<"addEditActivity" | "notifyUser" | "complete">(
    "addEditActivity",
  );
  const [stored, setStored] = useState(cancelled);
  /** A save may be answered after the user has given up. */
  const isOver = useRef(false);

  const complete = (result: WriteActivityResult) => {
    isOver.current = true;
    setPhase("complete");
    onCompletion?.(result);
  };

  const completeActivityWrite = (save: SaveResult) => {
    if (isOver.current) return;
    const result = describeSave(save);
    if (result.notificationDescriptor.recipientId === undefined) {
      complete(result);
      return;
    }
    setStored(result);
    setPhase("notifyUser");
  };

  const completeNotice = (notice: { message?: string; wasCompleted: boolean }) => {
    const notificationDescriptor = { ...stored.notificationDescriptor, ...notice };
    complete({ ...stored, notificationDescriptor, wasFullyCompleted: notice.wasCompleted });
  };

  if (phase === "complete") return null;
  if (phase === "addEditActivity") {
    return (
      <ActivityAddEditModal
        activity={activity}
        defaults={defaults}
        onClose={() => complete(cancelled)}
        onDelete={onDelete}
        onSaveSuccess={completeActivityWrite}
      />
    );
  }
  const { activityCount = 0, recipientId = 0 } = stored.notificationDescriptor;
  return (
    <NotifyUserModal
      activityCount={activityCount}
      onAbort={() => completeNotice({ wasCompleted: false })}
      onSendSuccess={({ message }) => completeNotice({ message, wasCompleted: true })}
      recipientId={recipientId}
    />
  );
};
