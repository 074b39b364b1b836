export type { DrawTool } from "./drawShape";
export { getBounds } from "./getBounds";
export { getPoints } from "./getPoints";
export { highlightTemporaryLayers } from "./highlightTemporaryLayers";
export { reportChange } from "./reportChange";
export {
  getDrawToolsOptions,
  getEditToolsOptions,
  getLayerEditSettings,
} from "./toolbarOptions";
export { type MapDrawingProps, type MapDrawingState, withMapDrawing } from "./withMapDrawing";
