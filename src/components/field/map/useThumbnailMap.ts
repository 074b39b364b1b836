import type { Layer } from "leaflet";
import { type RefObject, useEffect, useState } from "react";
import { type MapOptions, Map as MapView, type StripePattern, takeOffLayer } from "@/lib/map";
import { takeTurn } from "./takeTurn";

interface Overlay {
  layer: Layer | null;
  pattern?: StripePattern;
}

/** The user can't move it, so it needs none of the map's ways of listening. */
const still: MapOptions = {
  boxZoom: false,
  doubleClickZoom: false,
  dragging: false,
  fadeAnimation: false,
  ignoreLocation: true,
  keyboard: false,
  noAttribution: true,
  pmIgnore: true,
  scrollWheelZoom: false,
  tapHold: false,
  touchZoom: false,
  zoomAnimation: false,
  zoomControl: false,
};

/** A still map in a box, made once there are options for it. */
export const useThumbnailMap = (
  box: RefObject<HTMLElement | null>,
  options: MapOptions | null,
  { layer, pattern }: Overlay,
): MapView | null => {
  const [map, setMap] = useState<MapView | null>(null);

  // Before the map's own effect, as the layer leaves the map first.
  useEffect(() => {
    if (!map || !layer) return;
    map.addLayer(layer);
    pattern?.addTo(map);
    return () => {
      takeOffLayer(map, layer);
      pattern?.removeFrom(map);
    };
  }, [map, layer, pattern]);

  useEffect(() => {
    if (!options) return;
    let thumbnail: MapView | undefined;
    // A list may show a dozen maps at once.
    const callOff = takeTurn(() => {
      if (!box.current) return;
      thumbnail = new MapView(box.current, { ...options, ...still });
      setMap(thumbnail);
    });
    return () => {
      callOff();
      setMap(null);
      thumbnail?.remove();
    };
  }, [box, options]);

  return map;
};
