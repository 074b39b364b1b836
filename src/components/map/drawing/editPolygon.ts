/*
 * Connects a polygon's corner editing with the toolbar, and passes an edit on to `onEdit` only if
 * the outline doesn't cross itself. Each edit is checked in a microtask: a valid one becomes the
 * new `lastArea`, a crossing one is rolled back to it. The toolbar's button and the corner
 * handlers share one flag that decides whether a click removes a corner.
 */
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

/** A boundary has dozens of corners, which a keyboard can't move. */
const skipCornersByKey = (map: LeafletMap) => {
  for (const corner of map.getContainer().querySelectorAll<HTMLElement>(".marker-icon")) {
    corner.tabIndex = -1;
  }
};

const allowed = { allowEditing: true, allowRotation: false, draggable: true };

/** Lets the user move, add and remove the corners of a polygon. Returns how to stop. */
export const editPolygon = (
  map: LeafletMap,
  polygon: Polygon,
  { onEdit, onPoint }: PolygonHandlers,
): (() => void) => {
  const { color } = polygon.options;
  let isRemovingPoints = false;
  // The last valid outline. `false` turns rounding off, so a rollback restores the exact corners.
  let lastArea = polygon.toGeoJSON(false).geometry;

  // Passed as a function, so that each click reads the flag as it is then.
  const settings = getLayerEditSettings(() => isRemovingPoints);
  const resume = () => {
    polygon.pm.enable(settings);
    skipCornersByKey(map);
  };
  const releasePointRemoval = () => {
    isRemovingPoints = false;
    map.pm.Toolbar.toggleButton(REMOVE_POINT, false, false);
  };

  const keepEdit = () => {
    polygon.setStyle({ color });
    if (crossesItself(polygon)) {
      notifyOfCrossing();
      polygon.setLatLngs(toLatLngs(lastArea));
      // The corner markers still stand where the refused edit left them; enabling again places
      // them on the restored outline.
      resume();
      return;
    }
    lastArea = polygon.toGeoJSON(false).geometry;
    onEdit();
  };

  const mapEvents: LeafletEventHandlerFnMap = {
    "pm:buttonclick": ({ btnName }) => {
      // A second click on the button ends removal, and so does any other button: false, true, then
      // false again.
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
      // Adding a corner ends removal, or the next click on one would delete it.
      if (isRemovingPoints) releasePointRemoval();
      skipCornersByKey(map);
      onPoint("vertexadded");
    },
    "pm:vertexremoved": () => onPoint("vertexremoved"),
  };

  map.on(mapEvents);
  polygon.on(polygonEvents);
  polygon.pm.setOptions(allowed);
  resume();
  const stopResuming = resumeAfterTools(map, { pause: () => polygon.pm.disable(), resume });

  return () => {
    stopResuming();
    map.off(mapEvents);
    polygon.off(polygonEvents);
    releasePointRemoval();
  };
};
