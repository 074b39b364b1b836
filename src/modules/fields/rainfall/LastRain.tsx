import { last24Rainfall, useRainfallValue } from "@/collection/graphql/weather";
import { timeAgo } from "@/lib/timeAgo";

/** How long ago a rain ended. Time passes for dry fields too: it is read anew with every refresh. */
export const LastRain = ({ endTime }: { endTime: string }) => {
  const time = useRainfallValue(last24Rainfall, () => timeAgo(endTime));
  return <>Last rainfall {time}</>;
};
