import type { LeafletEvent, Map as LeafletMap } from "leaflet";
import { useEffectEvent, useLayoutEffect, useMemo, useState } from "react";
import { useUserConfig } from "@/collection/graphql/userConfig";
import type { MapOptions } from "@/lib/map";
import type { MapListener } from "../MapCanvas";

const readPlace = (text: string): [latitude: number, longitude: number] => {
  const [latitude, longitude] = text.split(",").map(Number);
  return [latitude, longitude];
};

/** Opens the map where the user last left one, and remembers where they leave this one. */
export const useSavedView = () => {
  const config = useUserConfig();
  const [view, setView] = useState(() => config("mapBounds"));
  const [defaultValue] = useState<MapOptions>({ center: readPlace(view.center), zoom: view.zoom });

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
