import { useEffect, useMemo, useState } from "react";
import type { CropShape, FieldShape } from "@/lib/map";
import { type CropLayer, drawCropLayer } from "./drawCropLayer";
import type { findSharedLand } from "./findSharedLand";

interface CropLayerInput {
  /** Shows where this one grows, in place of all crops. */
  commodity?: { id: number; color?: string | null } | null;
  crops?: readonly (CropShape & { commodity?: { id: number } | null })[];
  field?: FieldShape | null;
  isLayerOnly?: boolean;
}

/** What measures shared land loads apart, as few fields have several drawn crops. */
const useSharedLand = (crops: readonly CropShape[] = []) => {
  const [find, setFind] = useState<typeof findSharedLand>();
  const isNeeded = crops.filter(({ geometry }) => geometry).length > 1;
  useEffect(() => {
    if (isNeeded) import("./findSharedLand").then((loaded) => setFind(() => loaded.findSharedLand));
  }, [isNeeded]);
  return useMemo(() => (isNeeded ? find?.(crops) : undefined), [crops, find, isNeeded]);
};

/** The layer stays the same while what it shows does. */
export const useCropLayer = ({
  commodity,
  crops,
  field,
  isLayerOnly,
}: CropLayerInput): CropLayer => {
  const highlightCrop = commodity
    ? crops?.find((crop) => crop.commodity?.id === commodity.id)
    : undefined;
  const color = highlightCrop ? "white" : (commodity?.color ?? undefined);
  const shared = useSharedLand(crops);
  return useMemo(
    () => drawCropLayer({ color, field, fieldCrops: crops, highlightCrop, isLayerOnly }, shared),
    [color, crops, field, highlightCrop, isLayerOnly, shared],
  );
};
