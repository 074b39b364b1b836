/** The map's geometry, measures and picture addresses. Used as `mapUtils`. */
export { calculateAcreage } from "./geometry/acreage";
export { doesNotIntersect } from "./geometry/crossing";
export { fitBounds } from "./geometry/fitBounds";
export { getCenter } from "./geometry/getCenter";
export { getBoundsFromGeometry, getMaxBounds } from "./geometry/mapBounds";
export { forceRHR, roundGeometry } from "./geometry/rings";
export { parseMapboxUrlForMetadata } from "./pictureProjection";
export {
  getImageUrl,
  getThumbnail,
} from "./pictures";
