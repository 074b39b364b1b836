import {
  type CropShape,
  type FieldShape,
  GeoJsonLayer,
  getCropGeoJSON,
  type StripePattern,
} from "@/lib/map";
import type { SharedLand } from "./findSharedLand";
import { getLayerFillPattern } from "./getLayerFillPattern";

export interface CropLayerOptions {
  /** Colours the field; without it each crop is drawn in its own. */
  color?: string;
  field?: FieldShape | null;
  fieldCrops?: readonly CropShape[];
  /** Drawn alone. */
  highlightCrop?: CropShape;
  isLayerOnly?: boolean;
}

export interface CropLayer {
  layer: GeoJsonLayer | null;
  /** Fills the land that two crops share, on maps that it is added to. */
  pattern?: StripePattern;
}

const addSharedLand = (
  layer: GeoJsonLayer,
  { crops, intersection, rests }: SharedLand,
): StripePattern => {
  const [mainColor, spaceColor] = crops.map(({ commodity }) => layer.getColor(commodity ?? null));
  const pattern = getLayerFillPattern(mainColor, spaceColor);
  for (const [index, rest] of rests.entries()) {
    const { id, color } = { ...getCropGeoJSON({ crop: crops[index] }).properties };
    if (rest) layer.addFeature({ ...rest, properties: { id, color } });
  }
  const properties = { id: "intersectionLayer", style: { fillPattern: pattern } };
  layer.addFeature({ ...intersection, properties });
  return pattern;
};

/** A field with its crops in their colours, and stripes on the land that two of them share. */
export const drawCropLayer = (
  { color, field, fieldCrops = [], highlightCrop, isLayerOnly }: CropLayerOptions,
  shared?: SharedLand,
): CropLayer => {
  if (!field) return { layer: null };
  const layer = new GeoJsonLayer({
    feature: getCropGeoJSON({ color, field }),
    hasOutline: true,
    isLayerOnly,
    style: { color: "black", opacity: 0.7, weight: 1.5 },
  });
  if (highlightCrop) layer.addFeature(getCropGeoJSON({ crop: highlightCrop }));
  if (highlightCrop || color) return { layer };

  for (const crop of fieldCrops) {
    if (!shared?.crops.includes(crop)) layer.addFeature(getCropGeoJSON({ crop }));
  }
  return { layer, pattern: shared && addSharedLand(layer, shared) };
};
