import type { Circle, LeafletEventHandlerFnMap, Map as LeafletMap, PM, Polygon } from "leaflet";
import { editPolygon } from "./editPolygon";
import { resumeAfterTools } from "./resumeAfterTools";
import { REMOVE_POINT } from "./setUpToolbar";
import { createCirclePolygon, findPolygon } from "./shapes";
import { showTools } from "./showTools";
import { getEditToolsOptions } from "./toolbarOptions";

export interface DrawnShape {
  polygon: Polygon;
  /** The circle that the polygon stands for. */
  circle?: Circle;
}

interface EditOptions {
  toolbar?: PM.ToolbarOptions;
  /** Told of the shape after each edit; it may be another. */
  onEdit: (shape: DrawnShape) => void;
  onPoint: (kind: "vertexadded" | "vertexremoved") => void;
  onRemove: () => void;
}

const locked = { allowEditing: false, allowRotation: false, draggable: false };

const editCircle = (
  map: LeafletMap,
  { polygon, circle }: Required<DrawnShape>,
  onEdit: EditOptions["onEdit"],
) => {
  const events: LeafletEventHandlerFnMap = {
    "pm:edit": () =>
      queueMicrotask(() =>
        onEdit({ polygon: createCirclePolygon(circle, polygon.options), circle }),
      ),
  };
  polygon.pm.setOptions(locked);
  circle.on(events);
  const resume = () => circle.pm.enable();
  resume();
  const stopResuming = resumeAfterTools(map, { pause: () => circle.pm.disable(), resume });
  return () => {
    stopResuming();
    circle.off(events);
  };
};

/** Shows a shape and lets the user change it with the toolbar's tools. Returns how to stop. */
export const editShape = (
  map: LeafletMap,
  shape: DrawnShape,
  { toolbar, onEdit, onPoint, onRemove }: EditOptions,
): (() => void) => {
  const { polygon, circle } = shape;
  const removal: LeafletEventHandlerFnMap = { "pm:remove": () => queueMicrotask(onRemove) };
  const tools: LeafletEventHandlerFnMap = {
    ...removal,
    "pm:cut": ({ layer }) => {
      // An edit of what was cut is told of next.
      stop();
      layer.remove();
      const rest = findPolygon(layer);
      queueMicrotask(() => (rest ? onEdit({ polygon: rest }) : onRemove()));
    },
  };

  // The hint of the scissors starts in the middle of the map, where a phone's form may cover it.
  const showHint = ({ enabled }: { enabled: boolean }) => {
    if (enabled) map.fire("mousemove", { latlng: polygon.getBounds().getCenter() });
  };

  map.addLayer(polygon).on("pm:globalcutmodetoggled", showHint);
  polygon.on(tools);
  if (circle) map.addLayer(circle.on(removal));
  showTools(map, getEditToolsOptions({ [REMOVE_POINT]: !circle, ...toolbar }));
  const stopEditing = circle
    ? editCircle(map, { polygon, circle }, onEdit)
    : editPolygon(map, polygon, { onEdit: () => onEdit(shape), onPoint });

  const stop = () => {
    stopEditing();
    map.off("pm:globalcutmodetoggled", showHint);
    polygon.off(tools).remove();
    circle?.off(removal).remove();
  };
  return stop;
};
