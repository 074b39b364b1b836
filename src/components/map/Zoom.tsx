/*
 * Draws a plus and a minus button that call the map's own zoomIn and zoomOut, dressed in Leaflet's
 * control classes.
 */
import { cx } from "@emotion/css";
import type { CSSProperties } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useMap } from "./MapContext";

/**
 * The container takes the pointer back from a MapControl row. The two buttons must stay siblings,
 * since first-of-type and last-of-type give the upper one the dividing line and each its rounded
 * corners.
 */
const styles = kitStyleSheet.create({
  zoom: { pointerEvents: "auto" },
  /** As large as the map's own, whose buttons are links. */
  button: {
    backgroundColor: "#fff",
    border: 0,
    cursor: "pointer",
    display: "block",
    font: "bold 18px/30px 'Lucida Console', Monaco, monospace",
    height: 30,
    padding: 0,
    width: 30,
    ":first-of-type": { borderBottom: "1px solid #ccc", borderRadius: "2px 2px 0 0" },
    ":last-of-type": { borderRadius: "0 0 2px 2px" },
    ":hover": { backgroundColor: "#f4f4f4" },
  },
});

/** Buttons that zoom by one step. */
export const Zoom = ({ style }: { style?: CSSProperties }) => {
  // Throws when no map exists yet, so this belongs among the children of MapCanvas.
  const map = useMap();
  const button = kitStyleSheet.css(styles.button);
  return (
    <div
      className={cx("leaflet-bar leaflet-control", kitStyleSheet.css(styles.zoom))}
      style={style}
    >
      <button type="button" className={button} title="Zoom in" onClick={() => map.zoomIn()}>
        +
      </button>
      <button type="button" className={button} title="Zoom out" onClick={() => map.zoomOut()}>
        -
      </button>
    </div>
  );
};
