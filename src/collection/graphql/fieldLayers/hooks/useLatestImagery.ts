import { keyBy } from "lodash-es";
import { useMemo } from "react";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { joinReadings, useReading } from "../../useReading";
import { getLatestSatelliteImages } from "../queries/getLatestSatelliteImages";

const everyField: number[] = [];
const fetchPolicy = "cache-first";

/**
 * The newest satellite pictures of the given fields, or of all. While those of other fields load, the
 * former stay; they go when that fails.
 */
export const useLatestImagery = (fields = everyField, imageCount = 1) => {
  const pictures = useReading(getLatestSatelliteImages, {
    fetchPolicy,
    variables: { fields, imageCount },
  });
  const farm = useReading(getBasicFieldsData, { fetchPolicy });
  // Without the right to see imagery the answer holds no layers.
  const records = pictures.data?.layers;
  const farmFields = farm.data?.fields;
  const layers = useMemo((): FieldLayerFragment[] => {
    const known = keyBy(farmFields, "id");
    return (records ?? []).flatMap((record) => {
      const field = known[record.field.id];
      return field ? { ...record, field } : [];
    });
  }, [farmFields, records]);
  return { ...joinReadings({ farm, pictures }), layers };
};
