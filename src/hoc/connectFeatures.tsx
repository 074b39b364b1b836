import { type ComponentType, useCallback } from "react";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise } from "@/hooks";

export interface FeatureTest {
  /** Whether the farm has a feature; undefined while that is not known. */
  hasEnterpriseFeature: (featureId: string) => boolean | undefined;
}

/** Hands the farm's features to a component that can't call `useEnterpriseFeature`. */
export const connectFeatures = <Props extends object>(
  Component: ComponentType<Props & FeatureTest>,
) => {
  const WithFeatures = (props: Props) => {
    const { currentEnterprise, loading } = useCurrentEnterprise();
    const features = currentEnterprise?.features;
    const hasEnterpriseFeature = useCallback(
      (featureId: string) => features?.includes(featureId),
      [features],
    );
    if (loading) return <LoadingWrapper isLoading />;
    return <Component {...props} hasEnterpriseFeature={hasEnterpriseFeature} />;
  };
  return WithFeatures;
};
