import { useMemo } from "react";
import {
  hasPolicyPermissions,
  type UserAccessType,
  type UserFeature,
} from "@/collection/graphql/users";
import { useAuth } from "@/context/auth";

export interface PermissionUtil {
  /** Whether the user may do every one of the actions. */
  hasPermission: (featureId: UserFeature, actions: UserAccessType[]) => boolean;
  canRead: (featureId: UserFeature) => boolean;
  canWrite: (featureId: UserFeature) => boolean;
  canDelete: (featureId: UserFeature) => boolean;
}

const createPermissionUtil = (): PermissionUtil => ({
  hasPermission: hasPolicyPermissions,
  canRead: (featureId) => hasPolicyPermissions(featureId, ["read"]),
  canWrite: (featureId) => hasPolicyPermissions(featureId, ["write"]),
  canDelete: (featureId) => hasPolicyPermissions(featureId, ["delete"]),
});

/** What the signed-in user may do. A new object whenever the user's record changes. */
export const usePermissions = (): PermissionUtil => {
  const { currentUser } = useAuth();
  // The answers come from the cached user: whoever holds them must ask anew when that one changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  return useMemo(createPermissionUtil, [currentUser]);
};
