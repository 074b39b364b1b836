import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import {
  getFieldLayers,
  sanitizeSoilLayers,
  sanitizeYieldLayers,
  useImageryLayers,
  useSoilLayers,
  useYieldLayers,
} from "@/collection/graphql/fieldLayers";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { LayerList, LayerLists, LayerRecord } from "./layerTypes";

const none: readonly LayerRecord[] = [];

interface Reading {
  error?: Error;
  isWaiting: boolean;
}

/** Nothing of another field is ever shown. */
const toList = (
  records: readonly LayerRecord[],
  { error, isWaiting }: Reading = { isWaiting: false },
): LayerList => ({
  hasFailed: Boolean(error) && !isWaiting,
  isLoading: isWaiting,
  records: isWaiting ? none : records,
});

/** Everything that can be shown of a field. */
export const useLayerLists = (fieldId: number, field?: BasicFieldFragment): LayerLists => {
  const yearCrops = useYearFieldCrops(new Date().getFullYear());
  const isUnknown = yearCrops.loading || Boolean(yearCrops.error);
  const fieldCrops = isUnknown ? undefined : yearCrops.getYearCropsForField(fieldId);
  const fieldLayers = useMemo(
    () => (field ? getFieldLayers(field, fieldCrops) : none),
    [field, fieldCrops],
  );
  const imagery = useImageryLayers({ fieldId });
  const soil = useSoilLayers({ fieldId, sanitize: sanitizeSoilLayers });
  const yields = useYieldLayers({ fieldId, sanitize: sanitizeYieldLayers });
  return {
    fieldLayers: toList(fieldLayers),
    imageryLayers: toList(imagery.imageryLayers, imagery),
    soilLayers: toList(soil.soilLayers, soil),
    yieldLayers: toList(yields.yieldLayers, yields),
  };
};
