import type { Geometry } from "geojson";
import { settings } from "../settings";
import { type Coordinate, fitBounds } from "./geometry/fitBounds";
import { parseMapboxUrlForMetadata } from "./pictureProjection";
import { drawPlainPicture } from "./plainGround";

const MAPBOX_SATELLITE = "mapbox/satellite-v9";
const MAPBOX_SATELLITE_LABELS = "mapbox/satellite-streets-v11";
/** The service draws 512 px tiles: its zoom shows what the next one shows in 256 px tiles. */
export const MAPBOX_ZOOM_OFFSET = -1;

const MAX_ZOOM = 19;

type PictureType = "sat_label" | "layer_only";

interface PictureOptions extends Partial<Coordinate> {
  zoom?: number;
  width?: number;
  height?: number;
  type?: PictureType;
}

interface PictureSize {
  width?: number;
  height?: number;
}

const getStylePath = (type?: PictureType) =>
  `/styles/v1/${type === "sat_label" ? MAPBOX_SATELLITE_LABELS : MAPBOX_SATELLITE}`;

const getTileTemplate = (type?: PictureType): string => {
  if (!settings.mapServiceToken) return "";
  const retina = window.devicePixelRatio > 1 ? "@2x" : "";
  const path = `${getStylePath(type)}/tiles/{z}/{x}/{y}${retina}`;
  return `https://${settings.mapServiceHost}${path}?access_token=${settings.mapServiceToken}`;
};

/**
 * The address of a static picture, or of the map's tiles when no place is given. Without a map
 * service there are no tiles, and the farm server draws the land around a place.
 */
export const getImageUrl = (
  { lat, lng, zoom, width, height, type }: PictureOptions,
  geometry?: Geometry,
): string => {
  if (type === "layer_only") return "";
  if (lat === undefined || lng === undefined || zoom === undefined) return getTileTemplate(type);

  const path = `${getStylePath(type)}/static/${lng},${lat},${zoom}/${width}x${height}`;
  if (settings.mapServiceToken) {
    return `//${settings.mapServiceHost}${path}?access_token=${settings.mapServiceToken}`;
  }
  // Pictures of shapes are drawn here, as a list shows hundreds of them.
  if (!geometry) return `/v2.0/ground/${lng},${lat},${zoom}/${width}x${height}`;
  // The place stays readable in the address, for those who lay data over the picture.
  return `${drawPlainPicture(parseMapboxUrlForMetadata(path), geometry)}#${path}`;
};

/** A static satellite picture that frames a geometry. */
export const getThumbnail = (
  geometry: Geometry,
  { width = 150, height = 150 }: PictureSize = {},
): string => {
  const fit = fitBounds(geometry, width, height);
  const zoom = Number.isFinite(fit.zoom) ? Math.max(0, Math.min(fit.zoom, MAX_ZOOM)) : 14;
  const place = { ...fit.center, zoom: zoom + MAPBOX_ZOOM_OFFSET, width, height };
  return getImageUrl(place, geometry);
};
