import type { Geometry } from "geojson";
import type { LatLngBounds, PointTuple } from "leaflet";
import { mapUtils } from "@/lib/map";

const PHONE_WIDTH = 800;

/** A shape's bounds, and the room that the form takes at the bottom right of them. */
export const getBounds = (
  geometry: Geometry,
): [bounds: LatLngBounds, bottomRightMargin: PointTuple] => {
  const { clientWidth, clientHeight } = document.body;
  const margin: PointTuple =
    clientWidth < PHONE_WIDTH ? [0, clientHeight / 2] : [clientWidth / 3, 0];
  return [mapUtils.getBoundsFromGeometry(geometry), margin];
};
