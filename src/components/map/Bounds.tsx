import type { LatLngBounds } from "leaflet";
import { MAP_ZUVU_BOUNDARIES_PRESS } from "@/lib/metrics";
import { useMap } from "./MapContext";
import { MapImageButton } from "./MapImageButton";

/** Shows the whole farm. */
export const Bounds = ({ bounds }: { bounds: LatLngBounds }) => {
  const map = useMap();
  const showBounds = () => {
    MAP_ZUVU_BOUNDARIES_PRESS.track();
    map.fitBounds(bounds);
  };
  return (
    <MapImageButton
      src="/images/map/icon-farm-bounds.png"
      label="Zoom to farm bounds"
      onClick={showBounds}
    />
  );
};
