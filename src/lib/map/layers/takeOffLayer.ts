import type { Layer, Map as LeafletMap } from "leaflet";
import { GeoJsonLayer } from "./GeoJsonLayer";

/** Removes a layer from a map so that it can be shown again. */
export const takeOffLayer = (map: LeafletMap, layer: Layer): void => {
  if (layer instanceof GeoJsonLayer) layer.dismount(map);
  else map.removeLayer(layer);
};
