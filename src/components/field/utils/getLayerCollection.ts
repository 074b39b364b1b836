import type {} from "@geoman-io/leaflet-geoman-free";
import type { Map as LeafletMap } from "leaflet";
import { GeoJsonLayer, type Shape, type ShapeSettings } from "@/lib/map";

const locked = {
  allowCutting: false,
  allowEditing: false,
  allowRemoval: false,
  allowRotation: false,
  draggable: false,
};

/**
 * Shows exactly these shapes, locked against the drawing tools. Hand in what the last call gave, and
 * the new shapes take the place of the old.
 */
export const getLayerCollection = (
  collection: GeoJsonLayer | null | undefined,
  features: Shape[],
  map: LeafletMap,
  options?: ShapeSettings,
): GeoJsonLayer => {
  const layer = collection ?? new GeoJsonLayer();
  map.removeLayer(layer);
  for (const feature of features) layer.addFeature(feature, options);
  map.addLayer(layer);
  layer.layers?.pm?.setOptions(locked);
  return layer;
};
