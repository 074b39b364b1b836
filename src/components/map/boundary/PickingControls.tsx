import type { SearchResult } from "@/lib/map";
import { MapControl } from "../MapControl";
import { ControlButton } from "./ControlButton";
import { SearchControl } from "./SearchControl";

interface PickingControlsProps {
  /** It is the farm's first field: there is nothing yet to go back to. */
  firstTime: boolean;
  onExit?: () => void;
  onSearch: (result: SearchResult) => void;
  showHelp: boolean;
}

const row = { flexWrap: "nowrap", justifyContent: "space-between" } as const;

/** The way out and the search for a place, at the top of the map. */
export const PickingControls = ({
  firstTime,
  onExit,
  onSearch,
  showHelp,
}: PickingControlsProps) => (
  <MapControl position="top" style={row}>
    {firstTime ? (
      <span />
    ) : (
      <ControlButton icon="chevronLeft" label="Exit Field Adding" onClick={() => onExit?.()} />
    )}
    <SearchControl showHelp={showHelp} onChange={onSearch} />
  </MapControl>
);
