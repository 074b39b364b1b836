/*
 * Puts a field's outline and the shapes of its other crops on a map while the calling component is
 * mounted. An effect turns both into GeoJSON and makes one layer for the crops and one for the
 * outline. Its cleanup takes both off before the effect runs again or the component goes.
 */
import { useEffect } from "react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { getLayerCollection } from "@/components/field/utils";
import { type Area, getCropGeoJSON, type Map as MapView } from "@/lib/map";

export interface FieldShapes {
  boundary: Area;
  /** What else grows there. */
  otherCrops: readonly FieldCropFragment[];
}

/** Draws a field and its crops below the shape that is worked on. */
export const useFieldShapes = (map: MapView, { boundary, otherCrops }: FieldShapes): void => {
  // The dependencies are compared by identity, so a caller that builds a new `otherCrops` array on
  // every render has all shapes redrawn each time.
  useEffect(() => {
    const field = getCropGeoJSON({ color: "white", field: { geometry: boundary } });
    const crops = otherCrops.map((crop) => getCropGeoJSON({ crop }));
    const layers = [
      getLayerCollection(null, crops, map),
      getLayerCollection(null, [field], map, { isOutline: true }),
    ];
    // The outline is sent back last and so ends up beneath the crops.
    for (const { layers: drawings } of layers) drawings?.bringToBack();
    return () => {
      for (const layer of layers) map.removeLayer(layer);
    };
  }, [map, boundary, otherCrops]);
};
