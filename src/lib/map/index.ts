export {
  type CircleFeature,
  type CropShape,
  type FieldShape,
  getCropGeoJSON,
  getFeature,
  getIconPath,
  TOO_BIG_ACREAGE,
} from "./features";
export type { Coordinate, Corners } from "./geometry/fitBounds";
export { readLatLng, toLatLng } from "./geometry/latLng";
export { getLargestIntersection, hasOverlap, type LargestIntersection } from "./geometry/overlap";
export { type Area, coverOnce, getArea, getDifference, getIntersection } from "./geometry/overlay";
export type { CheckedShape } from "./layers/checkedShape";
export { intersectStyle, style } from "./layers/drawingStyles";
export {
  GeoJsonLayer,
  type GeoJsonLayerOptions,
  type Shape,
  type ShapeProperties,
  type ShapeSettings,
  type ShapeStyle,
} from "./layers/GeoJsonLayer";
export { Soil, type SoilGroup } from "./layers/Soil";
export { StripePattern } from "./layers/StripePattern";
export { takeOffLayer } from "./layers/takeOffLayer";
export type { SearchResult } from "./leaflet";
export { type MapOptions, MapView as Map } from "./MapView";
export { LeafImageryLayer } from "./raster/LeafImageryLayer";
export { type ImageryRecord, type Legend, Wdrvi } from "./raster/Wdrvi";
export { Yield, type YieldRecord } from "./raster/Yield";
export { type Place, searchPlaces } from "./searchPlaces";
export * as mapUtils from "./utils";
