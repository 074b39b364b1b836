import type { Geometry } from "geojson";
import type { Polygon } from "leaflet";
import { useEffect, useMemo, useRef } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { CropAreaDrawing } from "@/components/crop/CropAreaDrawing";
import { CropMapFrame } from "@/components/crop/CropMapFrame";
import { getLayerFillPattern, getSnappedLayerData } from "@/components/field/utils";
import { Map as MapFrame, useMap } from "@/components/map";
import { highlightTemporaryLayers, type MapDrawingProps } from "@/components/map/drawing";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { ModalActionButtonGroup } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks";
import { type Area, type CircleFeature, getArea, getFeature, mapUtils } from "@/lib/map";

interface ActivityAreaDrawHandlerProps extends Pick<MapDrawingProps, "onChange" | "onDrawing"> {
  crop: FieldCropFragment;
  field: BasicFieldFragment;
  /** The worked area, where one is drawn. */
  geometry?: Geometry | null;
  geometricCircumference?: CircleFeature | null;
  /** Whether an outline is begun and not closed. */
  isDrawing?: boolean;
  /** Takes back what was drawn since the map was opened. */
  onCancel: () => void;
  onUpdate: () => void;
}

interface WorkedAreaProps
  extends Omit<ActivityAreaDrawHandlerProps, "isDrawing" | "onCancel" | "onUpdate"> {
  boundary: Area;
}

const { actions } = kitStyleSheet.create({ actions: { padding: `${Spacing.small} 0` } });

const nothing = () => {};

/** The shape that is drawn, which keeps to its crop. */
const WorkedArea = ({
  boundary,
  crop,
  field,
  geometricCircumference,
  geometry,
  onChange,
  onDrawing,
}: WorkedAreaProps) => {
  const map = useMap();
  const { commodity, id } = crop;
  const crops = useMemo(() => [crop], [crop]);
  const pattern = useMemo(
    () => getLayerFillPattern(getCropStylesFromColor(commodity.color).fill, "white"),
    [commodity.color],
  );
  const stopNotice = useRef(nothing);
  useEffect(() => () => stopNotice.current(), []);

  /** What remains of the shape counts at once; what was cut off shows for a moment. */
  const clipToCrop = (layer: Polygon) => {
    const { message, temporaryFeatures, ...clipped } = getSnappedLayerData(
      id,
      layer,
      "Activity geometry is restricted to the crop area",
      boundary,
      pattern,
    );
    stopNotice.current();
    if (temporaryFeatures) {
      stopNotice.current = highlightTemporaryLayers({ message, temporaryFeatures }, map, nothing);
    }
    return clipped;
  };

  return (
    <CropAreaDrawing
      boundary={getArea(field.geometry) ?? boundary}
      feature={getFeature({ geometricCircumference, geometry, id })}
      fieldId={field.id}
      // The empty map tells of itself when it opens, which must not undo typed acres.
      onChange={(area, circle) => (area || geometry) && onChange(area, circle)}
      onDrawing={onDrawing}
      otherCrops={crops}
      pattern={pattern}
      sanitizeLayer={clipToCrop}
    />
  );
};

/** A map of one crop, on which the worked part of it is drawn. */
export const ActivityAreaDrawHandler = ({
  isDrawing,
  onCancel,
  onUpdate,
  ...area
}: ActivityAreaDrawHandlerProps) => {
  const { crop, field, geometry, onChange } = area;
  const noAttribution = useViewType() === "mobile";
  const boundary = getArea(crop.geometry) ?? getArea(field.geometry);
  if (!boundary) return null;

  const maxBounds = mapUtils.getMaxBounds(getArea(field.geometry) ?? boundary).pad(0.2);
  return (
    <>
      <CropMapFrame>
        <MapFrame
          id={`activity_map_${crop.id}`}
          defaultValue={{ ignoreLocation: true, maxBounds, noAttribution }}
        >
          <WorkedArea {...area} boundary={boundary} />
        </MapFrame>
      </CropMapFrame>
      <div className={kitStyleSheet.css(actions)}>
        {isDrawing && <p>Finish drawing before you save, or close the map to do without.</p>}
        <ModalActionButtonGroup
          apply={{ action: onUpdate, buttonText: "Done" }}
          cancel={{ action: onCancel, buttonText: "Cancel" }}
          danger={{ action: () => onChange(null), buttonText: "Clear map", disabled: !geometry }}
        />
      </div>
    </>
  );
};
