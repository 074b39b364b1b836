export {
  type CircleFeature,
  type CropShape,
  type FieldShape,
  getCropGeoJSON,
  getFeature,
  getIconPath,
  TOO_BIG_ACREAGE,
} from "./features";
export { dropFineCorners } from "./geometry/dropFineCorners";
export { readLatLng, toLatLng } from "./geometry/latLng";
export { getLargestIntersection, hasOverlap, type LargestIntersection } from "./geometry/overlap";
export { type Area, coverOnce, getArea, getDifference, getIntersection } from "./geometry/overlay";
export type { CheckedShape } from "./layers/checkedShape";
export { intersectStyle, style } from "./layers/drawingStyles";
export {
  GeoJsonLayer,
  type Shape,
  type ShapeSettings,
} from "./layers/GeoJsonLayer";
export { Soil } from "./layers/Soil";
export { StripePattern } from "./layers/StripePattern";
export { takeOffLayer } from "./layers/takeOffLayer";
export type { SearchResult } from "./leaflet";
export { type MapOptions, MapView as Map } from "./MapView";
export { LeafImageryLayer } from "./raster/LeafImageryLayer";
export { type Legend, Wdrvi } from "./raster/Wdrvi";
export { Yield } from "./raster/Yield";
export { type Place, searchPlaces } from "./searchPlaces";
export * as mapUtils from "./utils";
