/*
 * Compares a drawn shape with its parent and returns either the drawing as it is, or its inner
 * part with a message and the piece that was cut off.
 */
import type { Geometry } from "geojson";
import type { Polygon } from "leaflet";
import {
  type CheckedShape,
  GeoJsonLayer,
  getArea,
  getDifference,
  getIntersection,
  hasOverlap,
  mapUtils,
  type StripePattern,
  style,
} from "@/lib/map";

const TEMPORARY_ID = "_tempLayerId";

/** Clips a drawn shape to the one that must contain it. A parent that isn't drawn restricts nothing. */
export const getSnappedLayerData = (
  id: number,
  layer: Polygon,
  message: string,
  parentGeometry: Geometry | null | undefined,
  fillPattern?: StripePattern,
): CheckedShape => {
  // Eight decimals, finer than Leaflet's default of six.
  const drawn = layer.toGeoJSON(8);
  const parent = getArea(parentGeometry);
  const outside = parent && getDifference(drawn, parent);
  // A piece outside that is too small to count is tolerated, and the caller's own layer goes back
  // unclipped.
  if (!outside || !hasOverlap(mapUtils.calculateAcreage(outside), drawn, parent)) {
    return { geometry: drawn.geometry, layer };
  }

  // Null when the shape lies wholly elsewhere. Geometry and layer are then null, but the message
  // and the outside piece still go out.
  const inside = getIntersection(drawn, parent);
  const properties = { id, style: { fillPattern } };
  return {
    geometry: inside?.geometry ?? null,
    layer: inside && new GeoJsonLayer({ feature: { ...inside, properties }, style }),
    message,
    temporaryFeatures: [{ ...outside, properties: { id: TEMPORARY_ID } }],
  };
};
