import { useQuery } from "@apollo/client/react";
import { keyBy } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { getLatestSatelliteImages } from "../queries/getLatestSatelliteImages";

const everyField: number[] = [];

/**
 * The newest satellite pictures of the given fields, or of all. While those of other fields load, the
 * former stay; they go when that fails.
 */
export const useLatestImagery = (fields = everyField, imageCount = 1) => {
  const pictures = useQuery(getLatestSatelliteImages, {
    client: marketingClient,
    variables: { fields, imageCount },
  });
  const farm = useQuery(getBasicFieldsData, { client: marketingClient });
  const { data, previousData } = pictures;
  // Without the right to see imagery the answer holds no layers.
  const records = (pictures.loading ? (data ?? previousData) : data)?.layers;
  const layers = useMemo((): FieldLayerFragment[] => {
    const known = keyBy(farm.data?.fields, "id");
    return (records ?? []).flatMap((record) => {
      const field = known[record.field.id];
      return field ? { ...record, field } : [];
    });
  }, [farm.data, records]);
  return { error: pictures.error ?? farm.error, layers, loading: pictures.loading || farm.loading };
};
