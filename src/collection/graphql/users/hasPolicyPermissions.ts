import { array, object, string } from "yup";
import { defaultCache } from "../cache";
import { GET_CURRENT_USER } from "./queries/getCurrentUser";
import {
  type UserAccessType,
  type UserFeature,
  userAccessTypes,
  userFeatures,
} from "./userFeatures";

const RequestSchema = object({
  actions: array().of(string().oneOf(userAccessTypes).required()).min(1).max(3).required(),
  feature: string()
    .required()
    .oneOf(
      userFeatures,
      ({ value }) =>
        `Invalid feature: "${value}. Must be one of the following: ${userFeatures.join(", ")}"`,
    ),
});

/** As `hasPolicyPermissions`, for a request that was not written in code. */
export const isPermitted = (request: { actions: unknown; feature: unknown }): boolean => {
  const options = { abortEarly: false, strict: true };
  const { actions, feature } = RequestSchema.validateSync(request, options);
  const policy = defaultCache.readQuery({ query: GET_CURRENT_USER })?.currentUser?.policy;
  const granted = policy?.permissions?.find((entry) => entry.feature === feature)?.actions;
  return actions.every((action) => granted?.includes(action));
};

/**
 * Whether the signed-in user may do every one of the actions in this area. A misspelt area or action
 * is a programming error and throws.
 */
export const hasPolicyPermissions = (feature: UserFeature, actions: UserAccessType[]): boolean =>
  isPermitted({ actions, feature });
