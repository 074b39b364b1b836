import { useMemo } from "react";
import type { CropShape, FieldShape } from "@/lib/map";
import { type CropLayer, getCropLayer } from "./getCropLayer";

interface CropLayerInput {
  /** Shows where this one grows, in place of all crops. */
  commodity?: { id: number; color?: string | null } | null;
  crops?: readonly (CropShape & { commodity?: { id: number } | null })[];
  field?: FieldShape | null;
  isLayerOnly?: boolean;
}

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
  return useMemo(
    () => getCropLayer({ color, field, fieldCrops: crops, highlightCrop, isLayerOnly }),
    [color, crops, field, highlightCrop, isLayerOnly],
  );
};
