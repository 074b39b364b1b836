import { useCurrentEnterprise } from "./useCurrentEnterprise";

/**
 * Whether the farm has a feature. Undefined while that is not known yet: don't read it as "no" where
 * something would be hidden or left for good.
 */
export const useEnterpriseFeature = (featureId: string): boolean | undefined =>
  useCurrentEnterprise().currentEnterprise?.features?.includes(featureId);
