import type { UserFeature } from "@/collection/graphql/users";
import { useEnterpriseFeature } from "./useEnterpriseFeature";
import { useMarketingAdvisor } from "./useMarketingAdvisor";
import { usePermissions } from "./usePermissions";

export interface RequiredAccess {
  /** Without one, every farm has the page. */
  featureName?: string;
  permissionName: UserFeature;
}

/**
 * What a page shows: a loading state, the notice of restricted access, or its content. A farm without
 * the feature gets none of the three; its advisor gets the notice.
 */
export const useFeatureAndPermissionAccess = ({ featureName, permissionName }: RequiredAccess) => {
  const isFeatureOn = useEnterpriseFeature(featureName ?? "");
  const hasFeature = featureName ? isFeatureOn : true;
  const canRead = usePermissions().canRead(permissionName);
  const { isMarketingAdvisor } = useMarketingAdvisor();
  return {
    loadingAccess: hasFeature === undefined,
    showRestricted: hasFeature === true ? !canRead : hasFeature === false && isMarketingAdvisor,
    showContent: hasFeature === true && canRead,
  };
};
