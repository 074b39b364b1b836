export type { DrawTool } from "./drawShape";
export { getBounds } from "./getBounds";
export { highlightTemporaryLayers } from "./highlightTemporaryLayers";
export { reportChange } from "./reportChange";
export { type MapDrawingProps, type MapDrawingState, withMapDrawing } from "./withMapDrawing";
