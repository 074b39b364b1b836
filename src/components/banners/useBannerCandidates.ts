/*
 * Collects what the connection, two flags and the advisor's hook offer, and sorts it by priority
 * with the lowest number first.
 */
import { sortBy } from "lodash-es";
import { useConnectivityChange, useReleaseFeature } from "@/hooks";
import { type Banner, isBanner } from "./Banner";
import { useViewingUserBanner } from "./useViewingUserBanner";

const offlineBanner: Banner = {
  id: "offline",
  priority: 0,
  message: "You are currently offline. Some actions, such as saving data, will be unavailable.",
};

/** The banners that have something to say now, the most urgent first. */
export const useBannerCandidates = (): Banner[] => {
  const isOnline = useConnectivityChange();
  const announcement = useReleaseFeature("announcement-banner");
  const maintenance = useReleaseFeature("maintenance-mode");
  const viewingUser = useViewingUserBanner();

  const candidates = [isOnline ? null : offlineBanner, announcement, maintenance, viewingUser];
  // Flags can hold other values, so isBanner sorts those out. Without a priority a banner goes
  // last; equals keep the order above.
  return sortBy(candidates.filter(isBanner), ({ priority }) => priority ?? Number.MAX_VALUE);
};
