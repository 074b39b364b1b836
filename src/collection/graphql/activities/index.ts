export {
  withActivityList,
  withActivityTypeArchive,
  withActivityTypeCreate,
  withActivityTypes,
  withActivityTypeUnarchive,
  withActivityTypeUpdate,
  withWorkOrderNotification,
} from "./connectors";
export { AARRecording } from "./fragments/AARRecording";
export { ActivityDetail } from "./fragments/ActivityDetail";
export { ActivityInputDetail } from "./fragments/ActivityInputDetail";
export { ActivityListFragment } from "./fragments/ActivityListFragment";
export { MinimalListedActivity } from "./fragments/MinimalListedActivity";
export {
  useActivityBulkDelete,
  useActivityDelete,
  useBulkActivityStatusUpdate,
} from "./hooks/useActivityChanges";
export { useActivityList } from "./hooks/useActivityList";
export { activityTypeRequests, useActivityTypeMutations } from "./hooks/useActivityTypeMutations";
export { useActivityTypes } from "./hooks/useActivityTypes";
export { useWorkOrderNotification } from "./hooks/useWorkOrderNotification";
export { createActivity } from "./mutations/createActivity";
export { DELETE_ACTIVITIES } from "./mutations/deleteActivities";
export { DELETE_ACTIVITY } from "./mutations/deleteActivity";
export { updateActivity } from "./mutations/updateActivity";
export { UPDATE_ACTIVITY_STATUSES } from "./mutations/updateActivityStatuses";
export { GET_ACTIVITY } from "./queries/getActivity";
export { getActivityList } from "./queries/getActivityList";
export { GET_ACTIVITY_RECORDING } from "./queries/getActivityRecording";
export { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "./queries/getActivityTypes";
export { getFieldCropsAndActivities } from "./queries/getFieldCropsAndActivities";
export { GET_MINIMAL_ACTIVITY_LIST } from "./queries/getMinimalActivityList";
export { ActivityInputInputSchema } from "./schemas/ActivityInputInputSchema";
export { activityRequests, type StoredActivity } from "./utils/activityRequests";
export { bulkActivityCreate, type OpenActivities } from "./utils/bulkActivityCreate";
