import type { Feature, Geometry } from "geojson";
import type { Polygon } from "leaflet";
import type { GeoJsonLayer } from "./GeoJsonLayer";

/** What a check makes of a drawn shape before it is kept. */
export interface CheckedShape {
  /** Null when nothing of it remains. */
  geometry: Geometry | null;
  /** The drawing that was given, or a layer that shows what remains of it. */
  layer: Polygon | GeoJsonLayer | null;
  message?: string;
  /** Shown for a moment, with the message. */
  temporaryFeatures?: Feature[];
}
