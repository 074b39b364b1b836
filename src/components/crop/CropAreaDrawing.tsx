import { useEffect } from "react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { getLayerCollection } from "@/components/field/utils";
import { useMap } from "@/components/map";
import { type MapDrawingProps, withMapDrawing } from "@/components/map/drawing";
import { type Area, getCropGeoJSON, type Map as MapView } from "@/lib/map";

interface FieldShapes {
  fieldId: number;
  boundary: Area;
  /** The other crops of the field, which are drawn too. */
  otherCrops: readonly FieldCropFragment[];
}

/** Draws a field's outline over its crops, and both below the shape that is worked on. */
const useFieldShapes = (map: MapView, { fieldId, boundary, otherCrops }: FieldShapes): void => {
  useEffect(() => {
    const field = getCropGeoJSON({ color: "white", field: { id: fieldId, geometry: boundary } });
    const crops = otherCrops.map((crop) => getCropGeoJSON({ crop }));
    const layers = [
      getLayerCollection(null, [field], map, { isOutline: true }),
      getLayerCollection(null, crops, map),
    ];
    for (const { layers: drawings } of layers) drawings?.bringToBack();
    return () => {
      for (const layer of layers) map.removeLayer(layer);
    };
  }, [map, fieldId, boundary, otherCrops]);
};

const ShapeDrawing = withMapDrawing();

/** Draws a crop's area on its field. */
export const CropAreaDrawing = ({
  fieldId,
  boundary,
  otherCrops,
  ...drawing
}: FieldShapes & Omit<MapDrawingProps, "map">) => {
  const map = useMap();
  useFieldShapes(map, { fieldId, boundary, otherCrops });
  return <ShapeDrawing {...drawing} map={map} />;
};
