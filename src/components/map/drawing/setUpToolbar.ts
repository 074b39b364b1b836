/*
 * Prepares a map's toolbar before tools are shown: wording first, then empty action menus, then
 * the extra button. Its click does nothing here; whoever listens for `pm:buttonclick` compares the
 * name with `REMOVE_POINT`.
 */
import type { Map as LeafletMap } from "leaflet";

export const REMOVE_POINT = "removePoint";

const toolsWithMenus = ["Circle", "Cut", "Drag", "Polygon", "Rectangle", "Removal"];

/** Names the tools in plain words, without their menus, and adds one that removes points. */
export const setUpToolbar = ({ pm }: LeafletMap): void => {
  pm.setLang("en", {
    buttonTitles: {
      cutButton: "Cut a piece out",
      deleteButton: "Remove shape",
      dragButton: "Move shape",
      drawCircleButton: "Draw circle",
      drawPolyButton: "Draw free form",
      drawRectButton: "Draw square",
    },
    tooltips: {
      continueLine: "Click the next corner",
      finishCircle: "Click to finish",
      finishPoly: "Click the first corner to finish",
      finishRect: "Click to finish",
      firstVertex: "Click the first corner",
      startCircle: "Click the centre",
    },
  });
  for (const tool of toolsWithMenus) pm.Toolbar.changeActionsOfControl(tool, []);
  // Wording and menus can be set repeatedly, but the button must be created once per toolbar, so a
  // later call for the same map ends here.
  if (pm.Toolbar.controlExists(REMOVE_POINT)) return;
  pm.Toolbar.createCustomControl({
    name: REMOVE_POINT,
    block: "edit",
    className: "leaflet-pm-icon-remove-point",
    title: "Remove point",
  });
};
