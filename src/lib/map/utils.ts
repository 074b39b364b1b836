/** The map's geometry, measures and picture addresses. Used as `mapUtils`. */
export { calculateAcreage } from "./geometry/acreage";
export { doesNotIntersect } from "./geometry/crossing";
export { fitBounds, MIN_ZOOM } from "./geometry/fitBounds";
export { getCenter } from "./geometry/getCenter";
export { getBoundsFromGeometry, getMaxBounds } from "./geometry/mapBounds";
export { forceRHR, roundGeometry } from "./geometry/rings";
export { parseMapboxUrlForMetadata } from "./pictureProjection";
export {
  getImageUrl,
  getThumbnail,
  MAPBOX_SATELLITE,
  MAPBOX_SATELLITE_LABELS,
  MAPBOX_ZOOM_OFFSET,
} from "./pictures";
