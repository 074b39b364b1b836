/*
 * Gathers four lists of a field's layers in one shape: records, loading, failure and a way to read
 * again. The field's own layers are computed here from the field and its crops of this calendar
 * year, while imagery, soil and yield layers come from queries of their own. Each list passes
 * through `toList`, which empties it while its query loads or changes.
 */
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
import type { Reading } from "@/collection/graphql/useReading";
import type { LayerList, LayerLists, LayerRecord } from "./layerTypes";

/**
 * One constant array, so an empty list is the same object at each render.
 */
const none: readonly LayerRecord[] = [];

type LayerReading = Pick<Reading<unknown>, "hasFailed" | "isChanging" | "isLoading" | "readAgain">;

/** What the crops tell of the field is drawn from what is known. */
const known: LayerReading = {
  hasFailed: false,
  isChanging: false,
  isLoading: false,
  readAgain: async () => {},
};

/** Nothing of another field is ever shown. */
const toList = (
  records: readonly LayerRecord[],
  { hasFailed, isChanging, isLoading, readAgain }: LayerReading = known,
): LayerList => {
  const isWaiting = isLoading || isChanging;
  return { hasFailed, isLoading: isWaiting, readAgain, records: isWaiting ? none : records };
};

/** Everything that can be shown of a field. */
export const useLayerLists = (fieldId: number, field?: BasicFieldFragment): LayerLists => {
  const yearCrops = useYearFieldCrops(new Date().getFullYear());
  // Crops that are loading or have failed are passed on as undefined. The field layers are
  // computed all the same, and report neither state themselves.
  const isUnknown = yearCrops.isLoading || yearCrops.hasFailed;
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
