import { type CropLayer, type CropLayerOptions, drawCropLayer } from "./drawCropLayer";
import { findSharedLand } from "./findSharedLand";

/** A field with its crops, for maps that measure land anyway. Others take `useCropLayer`. */
export const getCropLayer = (options: CropLayerOptions): CropLayer =>
  drawCropLayer(options, findSharedLand(options.fieldCrops ?? []));
