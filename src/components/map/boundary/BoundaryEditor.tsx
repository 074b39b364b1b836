import type { Geometry } from "geojson";
import type { Polygon } from "leaflet";
import { type CircleFeature, getArea, getFeature, mapUtils } from "@/lib/map";
import { ClusLayer } from "../clus";
import type { DrawTool } from "../drawing";
import { DrawHandler } from "./DrawHandler";
import type { FieldDraft } from "./FieldDraft";
import { FieldsLayer } from "./FieldsLayer";
import { type FarmField, findOverlaps } from "./findOverlaps";

interface BoundaryEditorProps {
  data: FieldDraft;
  /** None while the user picks from known shapes. */
  drawTool: DrawTool | null;
  /** Those of the farm, which the boundary should not lie on. */
  fields: readonly FarmField[];
  onCancel?: () => void;
  onChange: (change: Partial<FieldDraft>) => void;
  onDraw: (tool: DrawTool | null) => void;
  /** True while an outline is begun and not closed. */
  onDrawing: (isDrawing: boolean) => void;
  /** True while a change waits for its notice and isn't reported yet. */
  onPending: (isPending: boolean) => void;
}

/** The id of a new field's shape. */
const TEMPORARY_ID = "_tempLayerId";

/** Picks or draws a field's boundary, and measures it. */
export const BoundaryEditor = ({
  data,
  drawTool,
  fields,
  onCancel,
  onChange,
  onDraw,
  onDrawing,
  onPending,
}: BoundaryEditorProps) => {
  const { id, storedId, geometry } = data;
  const area = getArea(geometry);

  const changeBoundary = (shape: Geometry | null, circle: CircleFeature | null = null) => {
    // Drawing begins with an empty map, which changes nothing if there was no shape.
    if (!shape && !area) return;
    onChange({
      acreage: shape && mapUtils.calculateAcreage(shape),
      geometry: shape,
      geometricCircumference: circle,
    });
  };

  const check = (shape: Geometry | null) => findOverlaps(shape, fields, id ?? storedId);
  const checkDrawing = (layer: Polygon) => {
    const shape = layer.toGeoJSON(8).geometry;
    return { geometry: shape, layer, ...check(shape) };
  };

  if (drawTool) {
    return (
      <DrawHandler
        drawTool={drawTool}
        feature={getFeature({ ...data, id: geometry ? (id ?? TEMPORARY_ID) : undefined })}
        onBack={() => onDraw(null)}
        onCancelEdit={onCancel}
        onChange={changeBoundary}
        onDrawing={onDrawing}
        onPending={onPending}
        sanitizeLayer={checkDrawing}
      />
    );
  }
  return (
    <ClusLayer
      geometry={area}
      onEdit={() => onDraw("Polygon")}
      onPending={onPending}
      onSelect={changeBoundary}
      sanitizeLayer={check}
    >
      <FieldsLayer />
    </ClusLayer>
  );
};
