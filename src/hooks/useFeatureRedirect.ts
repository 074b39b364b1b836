import { useEffect } from "react";
import { History } from "@/lib/history";
import { useEnterpriseFeature } from "./useEnterpriseFeature";

interface FeatureRedirect {
  feature: string;
  /** Nobody is sent away while this is set, as when the page's own data loads. */
  skip?: boolean;
  url?: string;
}

/** Sends the user away from a page whose feature the farm lacks. */
export const useFeatureRedirect = ({ feature, skip = false, url = "fields" }: FeatureRedirect) => {
  const hasFeature = useEnterpriseFeature(feature);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is no reason to leave
  useEffect(() => {
    if (!skip && hasFeature === false) History.navigate(url, { trigger: true });
  }, [hasFeature, skip]);
};
