export {
  withActivityList,
  withActivityTypeArchive,
  withActivityTypeCreate,
  withActivityTypes,
  withWorkOrderNotification,
} from "./connectors";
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
export { updateActivity } from "./mutations/updateActivity";
export { UPDATE_ACTIVITY_STATUSES } from "./mutations/updateActivityStatuses";
export { GET_ACTIVITY } from "./queries/getActivity";
export { GET_ACTIVITY_RECORDING } from "./queries/getActivityRecording";
export { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "./queries/getActivityTypes";
export { getFieldCropsAndActivities } from "./queries/getFieldCropsAndActivities";
export { GET_MINIMAL_ACTIVITY_LIST } from "./queries/getMinimalActivityList";
export { ActivityInputInputSchema } from "./schemas/ActivityInputInputSchema";
export { activityRequests } from "./utils/activityRequests";
export { bulkActivityCreate, type OpenActivities } from "./utils/bulkActivityCreate";
