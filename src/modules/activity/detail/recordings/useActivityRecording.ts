import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { GET_ACTIVITY_RECORDING } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import type { Recording } from "./playback";

/** From metres a second. */
const toMilesAnHour = (speed: number) => (speed * 3600) / 1609;

/** A recording with its average speed in miles an hour: the given one, or the server's. */
export const useActivityRecording = (id: number, recordingData?: Recording) => {
  const { data, loading } = useQuery(GET_ACTIVITY_RECORDING, {
    client: marketingClient,
    skip: Boolean(recordingData),
    variables: { id },
  });
  const served = recordingData ?? data?.recording;
  const recording = useMemo(
    () => served && { ...served, averageSpeed: toMilesAnHour(served.averageSpeed) },
    [served],
  );
  return { loading, recording };
};
