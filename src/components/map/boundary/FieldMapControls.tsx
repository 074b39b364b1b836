import type { Feature, Geometry } from "geojson";
import { useState } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getArea } from "@/lib/map";
import type { DrawTool, MapDrawingState } from "../drawing";
import { MapControl } from "../MapControl";
import { ControlButton } from "./ControlButton";
import { DrawHints } from "./DrawHints";

interface FieldMapControlsProps extends MapDrawingState {
  drawTool?: DrawTool;
  /** Under edit; without a geometry while there is no shape. */
  feature: Feature<Geometry | null>;
  /** To picking a shape. */
  onBack: () => void;
  onCancelEdit?: () => void;
}

const styles = kitStyleSheet.create({
  buttons: { alignItems: "flex-start", display: "flex", flexDirection: "column" },
});

/** The ways out of drawing, and hints for as long as they are wanted. */
export const FieldMapControls = ({
  drawTool,
  feature,
  onBack,
  onCancelEdit,
  onClear,
  points,
  tool = drawTool,
}: FieldMapControlsProps) => {
  const hasShape = getArea(feature) !== null;
  const [showsHints, setShowsHints] = useState(!hasShape);
  const hasId = feature.properties?.id !== undefined;
  return (
    <>
      <MapControl position="top">
        <div className={kitStyleSheet.css(styles.buttons)}>
          <ControlButton
            icon="chevronLeft"
            label="Back"
            onClick={() => (hasId ? onCancelEdit?.() : onBack())}
          />
          {hasShape && (
            <ControlButton color="red" icon="clearMap" label="Clear Map" onClick={onClear} />
          )}
          {!hasShape && points > 0 && (
            <ControlButton icon="close" label="Cancel" onClick={onClear} />
          )}
        </div>
      </MapControl>
      {/* They speak of corners to click, one after the other. */}
      {tool === "Polygon" && !hasShape && showsHints && (
        <MapControl position="bottom" style={{ justifyContent: "center" }}>
          <DrawHints points={points} onClick={() => setShowsHints(false)} />
        </MapControl>
      )}
    </>
  );
};
