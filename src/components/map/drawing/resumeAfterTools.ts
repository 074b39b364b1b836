import type { LeafletEventHandlerFnMap, Map as LeafletMap } from "leaflet";

/** The toolbar's tools end the editing of corners: takes it up again after them. Returns how to stop. */
export const resumeAfterTools = (map: LeafletMap, resume: () => void): (() => void) => {
  const onToggle = ({ enabled }: { enabled: boolean }) => {
    if (!enabled) resume();
  };
  const events: LeafletEventHandlerFnMap = {
    "pm:globalcutmodetoggled": onToggle,
    "pm:globaldragmodetoggled": onToggle,
    "pm:globalremovalmodetoggled": onToggle,
  };
  map.on(events);
  return () => {
    map.off(events);
  };
};
