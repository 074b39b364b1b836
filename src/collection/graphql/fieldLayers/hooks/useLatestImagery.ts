import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { getLatestSatelliteImages } from "../queries/getLatestSatelliteImages";

const everyField: number[] = [];
const none: FieldLayerFragment[] = [];

/**
 * The newest satellite pictures of the given fields, or of all. While those of other fields load, the
 * former stay; they go when that fails.
 */
export const useLatestImagery = (fields = everyField, imageCount = 1) => {
  const { data, error, loading, previousData } = useQuery(getLatestSatelliteImages, {
    client: marketingClient,
    variables: { fields, imageCount },
  });
  const shown = loading ? (data ?? previousData) : data;
  // Without the right to see imagery the answer holds no layers.
  return { error, layers: shown?.layers ?? none, loading };
};
