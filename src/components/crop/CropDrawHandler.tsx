/*
 * Shows a field's map for drawing a crop, once the field's geometry has been read. Until then a
 * loading frame holds its place, and a field without a boundary gets a message instead.
 */
import type { Polygon } from "leaflet";
import { useMemo } from "react";
import { useBasicField } from "@/collection/graphql/fields";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { getSnappedLayerData } from "@/components/field/utils";
import { Map as MapFrame } from "@/components/map";
import type { MapDrawingProps } from "@/components/map/drawing";
import { FormGroup } from "@/components/ro-ru/form";
import { useViewType } from "@/hooks";
import { getArea, mapUtils } from "@/lib/map";
import { CropAreaDrawing } from "./CropAreaDrawing";
import { CropMapFrame } from "./CropMapFrame";

interface CropDrawHandlerProps
  extends Pick<MapDrawingProps, "feature" | "onChange" | "onDrawing" | "onPending"> {
  /** The edited crop's id; a new crop has none. */
  cropId?: number;
  /** What grows on the field in the crop's year. */
  fieldCrops: readonly FieldCropFragment[];
  fieldId: number;
}

/** A map of one field, on which a crop's part of it is drawn. */
export const CropDrawHandler = ({
  cropId,
  fieldCrops,
  fieldId,
  ...drawing
}: CropDrawHandlerProps) => {
  const { geometry } = useBasicField({ fieldId });
  const noAttribution = useViewType() === "mobile";
  // The memo keeps the same array between renders. CropAreaDrawing's effect depends on it, and a
  // new array would make it remove and redraw the field's layers. A new crop has no id, so nothing
  // is filtered out for it.
  const otherCrops = useMemo(
    () => fieldCrops.filter(({ id }) => id !== cropId),
    [fieldCrops, cropId],
  );
  const boundary = getArea(geometry);
  if (geometry === undefined) return <CropMapFrame isLoading />;
  if (!boundary) {
    return (
      <FormGroup stretch>This field has no boundary yet, so its crops can't be drawn.</FormGroup>
    );
  }

  // A crop that hasn't been saved has no id to pass, so the field's id takes its place.
  const clipToField = (layer: Polygon) =>
    getSnappedLayerData(
      cropId ?? fieldId,
      layer,
      "Crop area is restricted to the crop's field",
      boundary,
    );
  // Leaflet's pad adds a fifth of the size on each side: bounds 10 wide become 14 wide.
  const maxBounds = mapUtils.getMaxBounds(boundary).pad(0.2);
  return (
    <CropMapFrame>
      <MapFrame id="crop_map" defaultValue={{ ignoreLocation: true, maxBounds, noAttribution }}>
        <CropAreaDrawing
          {...drawing}
          boundary={boundary}
          fieldId={fieldId}
          otherCrops={otherCrops}
          sanitizeLayer={clipToField}
        />
      </MapFrame>
    </CropMapFrame>
  );
};
