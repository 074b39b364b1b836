import {
  type Layer,
  type LeafletEventHandlerFnMap,
  type Map as LeafletMap,
  type PM,
  Polyline,
} from "leaflet";
import { crossesItself } from "./shapes";
import { showTools } from "./showTools";
import { getDrawToolsOptions } from "./toolbarOptions";

export type DrawTool = "Polygon" | "Rectangle" | "Circle";

interface DrawOptions {
  tool: DrawTool;
  toolbar?: PM.ToolbarOptions;
  /** Told how many points were placed with the tool. */
  onPoints: (points: number) => void;
  /** Told which tool is in the hand: the toolbar has others than the first one. */
  onTool: (tool: string) => void;
  onDrawn: (layer: Layer) => void;
}

const CROSSHAIR = "crosshair-cursor";
const RECTANGLE_CORNERS = 4;

/** Lets the user draw a shape with any of the toolbar's tools. Returns how to stop. */
export const drawShape = (
  map: LeafletMap,
  { tool, toolbar, onPoints, onTool, onDrawn }: DrawOptions,
): (() => void) => {
  const { pm } = map;
  let points = 0;
  const setPoints = (placed: number) => {
    points = placed;
    onPoints(points);
  };
  const countCorners = () => setPoints(RECTANGLE_CORNERS);

  const keepPoint = (shape: string, drawing: Layer) => {
    if (shape === "Polygon" && drawing instanceof Polyline && crossesItself(drawing)) {
      // The click counts for nothing.
      pm.Draw.Polygon._removeLastVertex();
      return;
    }
    setPoints(points + 1);
  };

  const events: LeafletEventHandlerFnMap = {
    "pm:drawstart": ({ shape, workingLayer }) => {
      setPoints(0);
      onTool(shape);
      map.off("click", countCorners);
      if (shape === "Rectangle") map.once("click", countCorners);
      workingLayer.on({
        "pm:centerplaced": () => setPoints(1),
        "pm:vertexadded": () => keepPoint(shape, workingLayer),
      });
    },
    // The tool switches itself off after it has told of the shape.
    "pm:create": ({ layer }) => queueMicrotask(() => onDrawn(layer)),
  };

  map.on(events);
  map.getContainer().classList.add(CROSSHAIR);
  showTools(map, getDrawToolsOptions(toolbar));
  pm.enableDraw(tool, { snappable: true });

  return () => {
    map.off(events).off("click", countCorners);
    map.getContainer().classList.remove(CROSSHAIR);
    pm.disableDraw();
  };
};
