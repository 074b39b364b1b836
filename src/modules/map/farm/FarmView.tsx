import { useEffect, useEffectEvent } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { useMap } from "@/components/map";
import { mapUtils, toLatLng } from "@/lib/map";

const POINT_ZOOM = 14;

interface FarmViewProps {
  /** Shown when the map opens. */
  field?: BasicFieldFragment;
}

/** Remembers where the user leaves the map, for the next visit. */
export const FarmView = ({ field }: FarmViewProps) => {
  const map = useMap();
  const config = useUserConfig();
  const saveView = useEffectEvent(() => {
    const { lat, lng } = map.getCenter();
    config("mapBounds", { center: `${lat},${lng}`, zoom: map.getZoom() });
  });

  useEffect(() => {
    const save = () => saveView();
    // A map that was thrown still glides on when the hand lets go.
    const saveAtRest = () => map.once("moveend", save);
    map.on("dragend", saveAtRest).on("zoomend", save);
    return () => {
      // Who leaves before that finds the map where it was seen last.
      map.stop();
      map.off("dragend", saveAtRest).off("zoomend", save).off("moveend", save);
    };
  }, [map]);

  useEffect(() => {
    const geometry = field?.geometry;
    if (!geometry) return;
    const point = toLatLng(geometry);
    if (point) map.setView(point, POINT_ZOOM, { animate: false });
    else map.fitBounds(mapUtils.getBoundsFromGeometry(geometry), { animate: false });
  }, [field, map]);

  return null;
};
