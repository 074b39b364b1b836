export {
  withActivityList,
  withActivityTypeArchive,
  withActivityTypeCreate,
  withActivityTypes,
  withWorkOrderNotification,
} from "./connectors";
export { useActivityList } from "./hooks/useActivityList";
export { useActivityTypes } from "./hooks/useActivityTypes";
export { createActivity } from "./mutations/createActivity";
export { updateActivity } from "./mutations/updateActivity";
export { UPDATE_ACTIVITY_STATUSES } from "./mutations/updateActivityStatuses";
export { GET_ACTIVITY } from "./queries/getActivity";
export { GET_ACTIVITY_RECORDING } from "./queries/getActivityRecording";
export { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "./queries/getActivityTypes";
export { getFieldCropsAndActivities } from "./queries/getFieldCropsAndActivities";
export { GET_MINIMAL_ACTIVITY_LIST } from "./queries/getMinimalActivityList";
export { ActivityInputInputSchema } from "./schemas/ActivityInputInputSchema";
export {
  deleteActivities,
  deleteActivity,
  sendWorkOrderNotification,
  updateActivityStatus,
  useActivityBulkDelete,
  useActivityDelete,
  useBulkActivityStatusUpdate,
} from "./utils/activityChanges";
export { activityRequests } from "./utils/activityRequests";
export {
  activityTypeRequests,
  archiveActivityType,
  unarchiveActivityType,
} from "./utils/activityTypeRequests";
export { bulkActivityCreate, type OpenActivities } from "./utils/bulkActivityCreate";
