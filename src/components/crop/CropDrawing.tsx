/*
 * Draws a crop's shape on the surrounding map, along with its field's shapes.
 */
import { useMap } from "@/components/map";
import { type MapDrawingProps, withMapDrawing } from "@/components/map/drawing";
import { type FieldShapes, useFieldShapes } from "./useFieldShapes";

/**
 * Created once out here, because a component type made during rendering would remount each time.
 */
const ShapeDrawing = withMapDrawing();

/** Draws a crop's area on its field. */
export const CropDrawing = ({
  fieldId,
  boundary,
  otherCrops,
  ...drawing
}: FieldShapes & Omit<MapDrawingProps, "map">) => {
  const map = useMap();
  useFieldShapes(map, { fieldId, boundary, otherCrops });
  return <ShapeDrawing {...drawing} map={map} />;
};
