import type { Layer as LeafletLayer } from "leaflet";
import { useEffect } from "react";
import { takeOffLayer } from "@/lib/map";
import { useMap } from "./MapContext";

/** Shows a layer on the map that it stands in. */
export const Layer = ({ layer }: { layer: LeafletLayer }) => {
  const map = useMap();
  useEffect(() => {
    map.addLayer(layer);
    return () => takeOffLayer(map, layer);
  }, [map, layer]);
  return null;
};
