import type { Feature, Geometry } from "geojson";
import type { Polygon } from "leaflet";
import {
  type ComponentType,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import type { Map as MapView } from "@/lib/map";
import { type EditorSettings, ShapeEditor } from "./ShapeEditor";

export interface MapDrawingProps extends Partial<EditorSettings> {
  map: MapView;
  /** The shape to edit. Without a polygon, drawing starts at once. */
  feature?: Feature<Geometry | null> | null;
  onChange: EditorSettings["onChange"];
}

/** What the drawing adds to a component's own properties. */
export interface MapDrawingState {
  /** Clears the map and starts drawing again. */
  onClear: () => void;
  /** How many points were placed. */
  points: number;
  /** The tool in the hand, "Polygon", "Rectangle" or "Circle". */
  tool?: string;
}

const keepAsDrawn = (layer: Polygon) => ({ geometry: layer.toGeoJSON(8).geometry, layer });

const useMapDrawing = (props: MapDrawingProps): MapDrawingState => {
  const { map, feature } = props;
  const editor = useRef<ShapeEditor>(null);
  const [points, setPoints] = useState(0);
  const [tool, setTool] = useState<string>();

  const getSettings = useEffectEvent((): EditorSettings => {
    const { drawTool = "Polygon", sanitizeLayer = keepAsDrawn, ...settings } = props;
    return { ...settings, drawTool, sanitizeLayer };
  });
  const open = useEffectEvent((shapeEditor: ShapeEditor) => shapeEditor.open(feature));

  // In a layout effect, as the map may be removed with its owner's plain effects.
  useLayoutEffect(() => {
    const shapeEditor = new ShapeEditor(map, () => getSettings(), setPoints, setTool);
    editor.current = shapeEditor;
    open(shapeEditor);
    return () => shapeEditor.close();
  }, [map]);

  const onClear = useCallback(() => editor.current?.startDrawing(), []);

  // The owner may take the shape away.
  const hasGeometry = Boolean(feature?.geometry);
  useEffect(() => {
    if (!hasGeometry && editor.current?.hasShape()) onClear();
  }, [hasGeometry, onClear]);

  return { onClear, points, tool };
};

/** Gives a component a map to draw one shape on. */
export const withMapDrawing = <Props extends MapDrawingProps>(
  WrappedComponent?: ComponentType<Props & MapDrawingState>,
) => {
  const WithMapDrawing = (props: Props) => {
    const state = useMapDrawing(props);
    return WrappedComponent ? <WrappedComponent {...props} {...state} /> : null;
  };
  return WithMapDrawing;
};
