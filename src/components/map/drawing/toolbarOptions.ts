import type { PM } from "leaflet";

/** The tools that start a shape. */
export const getDrawToolsOptions = (overrides?: PM.ToolbarOptions): PM.ToolbarOptions => ({
  customControls: false,
  drawCircleMarker: false,
  drawControls: true,
  drawMarker: false,
  drawPolyline: false,
  drawText: false,
  editControls: false,
  editMode: false,
  oneBlock: true,
  position: "topright",
  ...overrides,
});

/** The tools that change one. */
export const getEditToolsOptions = (overrides?: PM.ToolbarOptions): PM.ToolbarOptions => ({
  customControls: false,
  drawControls: false,
  editControls: true,
  editMode: false,
  oneBlock: true,
  position: "topright",
  rotateMode: false,
  ...overrides,
});

/** A click on a corner removes it while `validation` says so. */
export const getLayerEditSettings = (validation: () => boolean): PM.EditModeOptions => ({
  // The tools would take parts that adjoin for a crossing, so the editor checks by itself.
  allowSelfIntersection: true,
  removeLayerBelowMinVertexCount: false,
  removeVertexOn: "click",
  removeVertexValidation: validation,
});
