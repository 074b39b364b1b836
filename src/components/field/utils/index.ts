export {
  getCropGeoJSON,
  getFeature,
  getIconPath,
  getLargestIntersection,
  hasOverlap,
  TOO_BIG_ACREAGE,
} from "@/lib/map";
export type { CropLayer } from "./drawCropLayer";
export { getCropLayer } from "./getCropLayer";
export { getLayerCollection } from "./getLayerCollection";
export { getLayerFillPattern } from "./getLayerFillPattern";
export { getSnappedLayerData } from "./getSnappedLayerData";
export { useCropLayer } from "./useCropLayer";
