import type { Feature, Geometry } from "geojson";
import { useEffect, useEffectEvent } from "react";
import { getArea } from "@/lib/map";
import { getBounds, type MapDrawingProps, withMapDrawing } from "../drawing";
import { useMap } from "../MapContext";
import { FieldMapControls } from "./FieldMapControls";

interface FieldDrawingProps extends MapDrawingProps {
  feature: Feature<Geometry | null>;
  onBack: () => void;
  onCancelEdit?: () => void;
}

/** Further out than the shape's own view. */
const ZOOM_STEPS_OUT = 2;

/** Takes this share of the page's width at each side: a corner can't be dragged below a button. */
const CONTROLS_SHARE = 0.15;
/** Pixels above and below, or half a corner would be out of view. */
const EDGE = 24;

/** Leaflet marks what is being dragged. Returns how to give the action up. */
const whenHandIsFree = (act: () => void) => {
  if (document.body.classList.contains("leaflet-dragging")) {
    document.addEventListener("pointerup", act, { once: true });
  } else {
    act();
  }
  return () => document.removeEventListener("pointerup", act);
};

const FieldDrawing = withMapDrawing<FieldDrawingProps>(FieldMapControls);

/** Draws a field's boundary on the map, and keeps it in view beside its form. */
export const DrawHandler = (props: Omit<FieldDrawingProps, "map">) => {
  const map = useMap();
  const area = getArea(props.feature);
  const hasArea = Boolean(area);

  const fitShape = useEffectEvent(() => {
    if (!area) return;
    const [bounds, [right, bottom]] = getBounds(area);
    const side = CONTROLS_SHARE * document.body.clientWidth;
    map.fitBounds(bounds, {
      animate: false,
      paddingBottomRight: [Math.max(right, side), bottom + EDGE],
      paddingTopLeft: [side, EDGE],
    });
    map.setMinZoom(map.getZoom() - ZOOM_STEPS_OUT);
  });

  useEffect(() => {
    if (!hasArea) return;
    // A shape may be reported while the hand moves its next corner.
    const stopWaiting = whenHandIsFree(() => fitShape());
    const onTurn = () => fitShape();
    window.addEventListener("orientationchange", onTurn);
    return () => {
      stopWaiting();
      window.removeEventListener("orientationchange", onTurn);
    };
  }, [hasArea]);

  return <FieldDrawing {...props} map={map} />;
};
