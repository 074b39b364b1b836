import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { GET_MINIMAL_ACTIVITY_LIST } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import type { MinimalListedActivityFragment } from "@/collection/graphql/generated";
import { describeStatus, type StatusFlags } from "@/components/activity/list";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { toLocalDay } from "@/lib/toLocalDay";

export type ListedActivity = MinimalListedActivityFragment & StatusFlags;

/** The work of the crop year, and how far each piece of it is. */
export const useAugmentedActivities = () => {
  const [cropYear] = useCurrentCropYear();
  const {
    data,
    error,
    loading,
    refetch: readAgain,
  } = useQuery(GET_MINIMAL_ACTIVITY_LIST, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
    variables: { cropYear },
  });
  const activities = data?.activities;
  // In one pass: the cache would work it out anew at every reading, for thousands of activities.
  const allActivities = useMemo(() => {
    const today = toLocalDay(new Date());
    return activities?.map(
      // The status comes first: added to a copy of the activity, it takes twenty times as long.
      (activity): ListedActivity => ({ ...describeStatus(activity, today), ...activity }),
    );
  }, [activities]);
  const hasFailed = Boolean(error) && !allActivities;
  const isLoading = loading && !allActivities;
  return useMemo(
    () => ({
      allActivities,
      hasFailed,
      loading: isLoading,
      readAgain,
      totalActivities: allActivities?.length ?? 0,
    }),
    [allActivities, hasFailed, isLoading, readAgain],
  );
};
