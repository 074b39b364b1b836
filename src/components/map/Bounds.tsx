/*
 * Offers a button that fits the map's view around the geometries of the given fields.
 */
import type { Geometry } from "geojson";
import { mapUtils } from "@/lib/map";
import { MAP_ZUVU_BOUNDARIES_PRESS } from "@/lib/metrics";
import { useMap } from "./MapContext";
import { MapImageButton } from "./MapImageButton";

/** Shows the whole farm, as far as it is drawn. */
export const Bounds = ({ fields }: { fields: readonly { geometry: Geometry | null }[] }) => {
  const map = useMap();
  const showBounds = () => {
    MAP_ZUVU_BOUNDARIES_PRESS.track();
    // A null geometry becomes an empty array, which flatMap drops.
    const bounds = mapUtils.getMaxBounds(fields.flatMap(({ geometry }) => geometry ?? []));
    // Leaflet's fitBounds throws on invalid bounds, so the view then stays as it is.
    if (bounds.isValid()) map.fitBounds(bounds);
  };
  return (
    <MapImageButton
      src="/images/map/icon-farm-bounds.png"
      label="Zoom to farm bounds"
      onClick={showBounds}
    />
  );
};
