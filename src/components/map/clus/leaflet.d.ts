/*
 * Types the two custom outline events for Leaflet's handler maps; only a selection carries a
 * geometry.
 */
import type { Geometry } from "geojson";
import type { LeafletEvent } from "leaflet";

type SelectionEvent = LeafletEvent & { geometry: Geometry };

declare module "leaflet" {
  interface LeafletEventHandlerFnMap {
    "clu:selected"?: (event: SelectionEvent) => void;
    "clu:cancelled"?: (event: LeafletEvent) => void;
  }
}
