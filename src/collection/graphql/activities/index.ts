export { type ActivityListProps, withActivityList } from "./connectors/withActivityList";
export {
  type ActivityTypeArchiveProps,
  withActivityTypeArchive,
} from "./connectors/withActivityTypeArchive";
export {
  type ActivityTypeCreateProps,
  withActivityTypeCreate,
} from "./connectors/withActivityTypeCreate";
export { type ActivityTypesProps, withActivityTypes } from "./connectors/withActivityTypes";
export {
  type ActivityTypeUnarchiveProps,
  withActivityTypeUnarchive,
} from "./connectors/withActivityTypeUnarchive";
export {
  type ActivityTypeUpdateProps,
  withActivityTypeUpdate,
} from "./connectors/withActivityTypeUpdate";
export {
  type WorkOrderNotificationProps,
  withWorkOrderNotification,
} from "./connectors/withWorkOrderNotification";
export { AARRecording } from "./fragments/AARRecording";
export { ActivityDetail } from "./fragments/ActivityDetail";
export { ActivityInputDetail } from "./fragments/ActivityInputDetail";
export { ActivityListFragment } from "./fragments/ActivityListFragment";
export { MinimalListedActivity } from "./fragments/MinimalListedActivity";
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
