export { hasPolicyPermissions } from "./hasPolicyPermissions";
export { updatePassword } from "./mutations/updatePassword";
export { GET_CURRENT_USER } from "./queries/getCurrentUser";
export type {
  UserAccessType,
  UserFeature,
  UserFeaturePolicy,
} from "./userFeatures";
