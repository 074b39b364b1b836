import type { LeafletEventHandlerFnMap, Map as LeafletMap, Polygon } from "leaflet";
import { notifyOfCrossing } from "./notifyOfCrossing";
import { resumeAfterTools } from "./resumeAfterTools";
import { REMOVE_POINT } from "./setUpToolbar";
import { crossesItself, toLatLngs } from "./shapes";
import { getLayerEditSettings } from "./toolbarOptions";

interface PolygonHandlers {
  onEdit: () => void;
  onPoint: (kind: "vertexadded" | "vertexremoved") => void;
}

const allowed = { allowEditing: true, allowRotation: false, draggable: true };

/** Lets the user move, add and remove the corners of a polygon. Returns how to stop. */
export const editPolygon = (
  map: LeafletMap,
  polygon: Polygon,
  { onEdit, onPoint }: PolygonHandlers,
): (() => void) => {
  const { color } = polygon.options;
  let isRemovingPoints = false;
  let lastArea = polygon.toGeoJSON(false).geometry;

  const settings = getLayerEditSettings(() => isRemovingPoints);
  const resume = () => polygon.pm.enable(settings);
  const releasePointRemoval = () => {
    isRemovingPoints = false;
    map.pm.Toolbar.toggleButton(REMOVE_POINT, false, false);
  };

  const keepEdit = () => {
    polygon.setStyle({ color });
    if (crossesItself(polygon)) {
      notifyOfCrossing();
      polygon.setLatLngs(toLatLngs(lastArea));
      resume();
      return;
    }
    lastArea = polygon.toGeoJSON(false).geometry;
    onEdit();
  };

  const mapEvents: LeafletEventHandlerFnMap = {
    "pm:buttonclick": ({ btnName }) => {
      isRemovingPoints = btnName === REMOVE_POINT && !isRemovingPoints;
      if (btnName === REMOVE_POINT) resume();
    },
  };
  const polygonEvents: LeafletEventHandlerFnMap = {
    "pm:dragend": resume,
    // The tool still works with the shape when it tells of the edit.
    "pm:edit": () => queueMicrotask(keepEdit),
    "pm:markerdrag": () => polygon.setStyle({ color: crossesItself(polygon) ? "red" : color }),
    "pm:vertexadded": () => {
      if (isRemovingPoints) releasePointRemoval();
      onPoint("vertexadded");
    },
    "pm:vertexremoved": () => onPoint("vertexremoved"),
  };

  map.on(mapEvents);
  polygon.on(polygonEvents);
  polygon.pm.setOptions(allowed);
  resume();
  const stopResuming = resumeAfterTools(map, resume);

  return () => {
    stopResuming();
    map.off(mapEvents);
    polygon.off(polygonEvents);
    releasePointRemoval();
  };
};
