import { useEnterpriseFeature } from "./useEnterpriseFeature";
import { useReleaseFeature } from "./useReleaseFeature";

/** Whether fields and work can come from the farm's machine-data providers. */
export const useHasMachineData = (): boolean => {
  const isBought = useEnterpriseFeature("machine_data");
  const isReleased = useReleaseFeature("manual-import");
  return Boolean(isBought && isReleased);
};
