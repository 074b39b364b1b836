import type { Geometry } from "geojson";
import type { LeafletEvent, Map as LeafletMap } from "leaflet";
import { useEffectEvent, useLayoutEffect, useMemo, useState } from "react";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { type MapOptions, readLatLng, toLatLng } from "@/lib/map";
import type { MapListener } from "../MapCanvas";

/** At which a field and its neighbours are in view. */
const FIELD_ZOOM = 15;

/**
 * Opens the map at the given place, or where the user last left one, and remembers where they leave
 * this one.
 */
export const useSavedView = (place?: Geometry | null) => {
  const config = useUserConfig();
  const [view, setView] = useState(() => config("mapBounds"));
  const [defaultValue] = useState<MapOptions>(() => {
    const center = toLatLng(place);
    return center
      ? { center, zoom: FIELD_ZOOM }
      : { center: readLatLng(view.center), zoom: view.zoom };
  });

  const listeners = useMemo((): MapListener[] => {
    const follow = ({ target }: LeafletEvent) => {
      const map: LeafletMap = target;
      const { lat, lng } = map.getCenter();
      setView({ center: `${lat},${lng}`, zoom: map.getZoom() });
    };
    return [["moveend", follow]];
  }, []);

  const saveView = useEffectEvent(() => config("mapBounds", view));
  // In a layout effect: before the drawing tools give the closing map its first zoom back.
  useLayoutEffect(() => () => saveView(), []);

  return { defaultValue, listeners, zoom: view.zoom };
};
