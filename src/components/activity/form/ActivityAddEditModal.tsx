import { useEffect, useEffectEvent } from "react";
import { GET_ACTIVITY, useActivityTypes } from "@/collection/graphql/activities";
import { useReading } from "@/collection/graphql/useReading";
import { OpeningModal, UnreadModal } from "@/components/ro-ru/modal";
import { notify } from "@/lib/channel";
import { type ActivityAddEditModalProps, AddEditModal } from "./AddEditModal";

/**
 * An activity of a list lacks what only the form shows, so it is read first. What the cache holds
 * would undo what others have changed since.
 */
const useStoredActivity = (id?: number) =>
  useReading(GET_ACTIVITY, {
    fetchPolicy: "network-only",
    skip: id === undefined,
    variables: { id: id ?? 0 },
  });

/** The one form in which activities are logged, assigned, copied and edited. */
export const ActivityAddEditModal = ({
  activity,
  onClose,
  ...props
}: ActivityAddEditModalProps) => {
  const types = useActivityTypes();
  const stored = useStoredActivity(activity?.id);
  const edited = activity?.id === undefined ? activity : stored.data?.activity;
  const isReady = types.activityTypes && (edited || !activity);

  const isGone = stored.data?.activity === null;
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    if (!isGone) return;
    notify("The requested activity does not exist.");
    leave();
  }, [isGone]);

  if (isReady) {
    return (
      <AddEditModal
        {...props}
        activity={edited ?? undefined}
        activityTypes={types.activityTypes ?? []}
        onClose={onClose}
      />
    );
  }
  if (types.isLoading || stored.isLoading || isGone) return <OpeningModal onClose={onClose} />;

  const readAgain = () =>
    Promise.all([types, stored].map((one) => one.hasFailed && one.readAgain()));
  return <UnreadModal onClose={onClose} onRetry={readAgain} />;
};
