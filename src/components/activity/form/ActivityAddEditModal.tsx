import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { GET_ACTIVITY, useActivityTypes } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { OpeningModal, UnreadModal } from "@/components/ro-ru/modal";
import { notify } from "@/lib/channel";
import { type ActivityAddEditModalProps, AddEditModal } from "./AddEditModal";

/**
 * An activity of a list lacks what only the form shows, so it is read first. What the cache holds
 * would undo what others have changed since.
 */
const useStoredActivity = (id?: number) =>
  useQuery(GET_ACTIVITY, {
    client: marketingClient,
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
  if (types.loading || stored.loading || isGone) return <OpeningModal onClose={onClose} />;

  const readAgain = () =>
    Promise.all([types.error && types.refetch(), stored.error && stored.refetch()]);
  return <UnreadModal onClose={onClose} onRetry={readAgain} />;
};
