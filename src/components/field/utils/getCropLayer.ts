import {
  type CropShape,
  type FieldShape,
  GeoJsonLayer,
  getCropGeoJSON,
  getDifference,
  getLargestIntersection,
  type LargestIntersection,
  type StripePattern,
} from "@/lib/map";
import { getLayerFillPattern } from "./getLayerFillPattern";

interface CropLayerOptions {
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

/** Adds what a crop has for itself beside another. */
const addCropGeometryDiffToCollection = (
  crop: CropShape,
  otherCrop: CropShape,
  layer: GeoJsonLayer,
): void => {
  const difference = getDifference(crop.geometry, otherCrop.geometry);
  if (!difference) return;
  const { properties } = getCropGeoJSON({ crop });
  const { id, color } = { ...properties };
  layer.addFeature({ ...difference, properties: { id, color } });
};

const addSharedLand = (
  layer: GeoJsonLayer,
  { crops: [first, second], intersection }: LargestIntersection<CropShape>,
): StripePattern => {
  const [mainColor, spaceColor] = [first, second].map(({ commodity }) =>
    layer.getColor(commodity ?? null),
  );
  const pattern = getLayerFillPattern(mainColor, spaceColor);
  const properties = { id: "intersectionLayer", style: { fillPattern: pattern } };
  addCropGeometryDiffToCollection(first, second, layer);
  addCropGeometryDiffToCollection(second, first, layer);
  layer.addFeature({ ...intersection, properties });
  return pattern;
};

/** A field with its crops in their colours, and stripes where two of them overlap. */
export const getCropLayer = ({
  color,
  field,
  fieldCrops = [],
  highlightCrop,
  isLayerOnly,
}: CropLayerOptions): CropLayer => {
  if (!field) return { layer: null };
  const layer = new GeoJsonLayer({
    feature: getCropGeoJSON({ color, field }),
    hasOutline: true,
    isLayerOnly,
    style: { color: "black", opacity: 0.7, weight: 1.5 },
  });
  if (highlightCrop) layer.addFeature(getCropGeoJSON({ crop: highlightCrop }));
  if (highlightCrop || color) return { layer };

  const shared = getLargestIntersection(fieldCrops);
  for (const crop of fieldCrops) {
    if (!shared?.crops.includes(crop)) layer.addFeature(getCropGeoJSON({ crop }));
  }
  return { layer, pattern: shared ? addSharedLand(layer, shared) : undefined };
};
