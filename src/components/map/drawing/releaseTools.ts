import type { Map as LeafletMap } from "leaflet";

/** Ends the toolbar's tools: they would go on after the shape that they were taken for. */
export const releaseTools = ({ pm }: LeafletMap): void => {
  if (pm.globalCutModeEnabled()) pm.disableGlobalCutMode();
  if (pm.globalDragModeEnabled()) pm.disableGlobalDragMode();
  if (pm.globalRemovalModeEnabled()) pm.disableGlobalRemovalMode();
};
