import type { Map as LeafletMap } from "leaflet";

/**
 * Tells when an outline is begun, of a shape or of a piece to cut out, and when it is closed or
 * given up. Returns how to stop.
 */
export const watchOutline = (
  map: LeafletMap,
  onDrawing: (isDrawing: boolean) => void,
): (() => void) => {
  const begin = () => onDrawing(true);
  const end = () => {
    map.off("click", begin);
    onDrawing(false);
  };
  const events = {
    "pm:drawstart": () => {
      map.once("click", begin);
    },
    "pm:drawend": end,
  };
  map.on(events);
  return () => {
    map.off(events);
    end();
  };
};
