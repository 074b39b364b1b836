import type { ActivityStatus } from "@/collection/graphql/generated";
import { deleteRecords } from "../../deleteRecords";
import { prepareMutation } from "../../prepareMutation";
import { removeListedActivities } from "../changeListedActivities";
import { DELETE_ACTIVITIES } from "../mutations/deleteActivities";
import { sendWorkOrderNotification as notification } from "../mutations/sendWorkOrderNotification";
import { UPDATE_ACTIVITY_STATUSES } from "../mutations/updateActivityStatuses";

/** A crop's rain and heat count from its latest planting. */
const refetchQueries = ["getPlantedCropsForField"];

/** Deletes activities, which then leave every list. */
export const deleteActivities = async (ids: readonly number[]): Promise<void> => {
  await deleteRecords({
    __typename: "Activity",
    ids,
    mutation: DELETE_ACTIVITIES,
    refetchQueries,
    toVariables: (ids) => ({ ids }),
  });
  removeListedActivities(ids);
};

export const deleteActivity = (id: number) => deleteActivities([id]);

const sendStatus = prepareMutation(UPDATE_ACTIVITY_STATUSES, refetchQueries);

/** Marks activities as done or planned. */
export const updateActivityStatus = (activityIds: number[], status: ActivityStatus) =>
  sendStatus({ activityIds, status });

/** Tells people, named by their ids, of their work. */
export const sendWorkOrderNotification = prepareMutation(notification);

// The same functions by a hook. New code imports them.
export const useActivityBulkDelete = () => deleteActivities;
export const useActivityDelete = () => deleteActivity;
export const useBulkActivityStatusUpdate = () => updateActivityStatus;
