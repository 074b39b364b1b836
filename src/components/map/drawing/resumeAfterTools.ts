import type { LeafletEventHandlerFnMap, Map as LeafletMap } from "leaflet";

/**
 * Ends the editing of corners while a tool of the toolbar is in the hand, as they would take its
 * clicks, and takes it up again after that. Returns how to stop.
 */
export const resumeAfterTools = (
  map: LeafletMap,
  { pause, resume }: { pause: () => void; resume: () => void },
): (() => void) => {
  const onToggle = ({ enabled }: { enabled: boolean }) => {
    if (enabled) pause();
    else resume();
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
