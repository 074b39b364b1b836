import { type Map as LeafletMap, latLng } from "leaflet";
import { useEffect, useLayoutEffect, useRef } from "react";
import type { MapOptions, Map as MapView } from "@/lib/map";

const toKey = ({ lat, lng }: { lat: number; lng: number }, zoom: number) =>
  `${lat.toFixed(6)},${lng.toFixed(6)},${zoom}`;

const getShownView = (map: LeafletMap) => toKey(map.getCenter(), map.getZoom());

/**
 * Keeps the map at the view that its owner names. An owner who is told of each move and hands it back
 * may lag behind a dragging hand, so the views of the current move are not gone back to.
 */
export const useControlledView = (map: MapView | null, value?: MapOptions): void => {
  const passedViews = useRef(new Set<string>());
  /** A view may lie beyond what the map can show: then it stays as near as it came. */
  const lastWish = useRef({ view: "", reached: "" });

  useEffect(() => {
    if (!map) return;
    const views = passedViews.current;
    const forget = () => views.clear();
    const remember = () => {
      views.add(getShownView(map));
    };
    map.on("movestart", forget).on("move", remember);
    return () => {
      map.off("movestart", forget).off("move", remember);
    };
  }, [map]);

  // With every drawing, as the owner's word holds over what the user did.
  useLayoutEffect(() => {
    if (!map || !value) return;
    map.setOptions(value);
    const timer = setTimeout(() => map.resize());
    if (value.center) {
      const center = latLng(value.center);
      const zoom = value.zoom === null ? map.getMinZoom() : (value.zoom ?? map.getZoom());
      const view = toKey(center, zoom);
      const shown = getShownView(map);
      const wish = lastWish.current;
      const isAsNearAsCanBe = wish.view === view && wish.reached === shown;
      if (view !== shown && !passedViews.current.has(view) && !isAsNearAsCanBe) {
        map.setView(center, zoom, { animate: false });
        lastWish.current = { view, reached: getShownView(map) };
      }
    }
    return () => clearTimeout(timer);
  });
};
