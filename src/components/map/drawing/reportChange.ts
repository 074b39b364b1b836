import type { Map as LeafletMap } from "leaflet";
import type { CheckedShape } from "@/lib/map";
import { highlightTemporaryLayers } from "./highlightTemporaryLayers";

/**
 * Tells of a change, after the notice that its check asks for. Returns how to keep it back: a newer
 * change makes a waiting one untrue.
 */
export const reportChange = (
  map: LeafletMap,
  checked: Pick<CheckedShape, "message" | "temporaryFeatures">,
  tell: () => void,
  onPending?: (isPending: boolean) => void,
): (() => void) => {
  if (!checked.temporaryFeatures) {
    tell();
    return () => undefined;
  }
  onPending?.(true);
  const stopHighlight = highlightTemporaryLayers(checked, map, () => {
    onPending?.(false);
    tell();
  });
  return () => {
    stopHighlight();
    onPending?.(false);
  };
};
