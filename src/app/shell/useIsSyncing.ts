import { useState } from "react";
import { useAuth } from "@/context/auth";
import { useCurrentEnterprise } from "@/hooks";

/** Whether the page must wait: for the session, for the farm's first load, or for a logout to end. */
export const useIsSyncing = (): boolean => {
  const { isLoggingOut, loading: isSessionLoading } = useAuth();
  const { currentEnterprise, loading: isFarmLoading } = useCurrentEnterprise();
  const [seenFarm, setSeenFarm] = useState<number>();

  // A later load of the farm leaves the page in place.
  if (!isFarmLoading && currentEnterprise?.id !== seenFarm) setSeenFarm(currentEnterprise?.id);

  return isSessionLoading || isLoggingOut || (isFarmLoading && seenFarm === undefined);
};
