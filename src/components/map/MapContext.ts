import { createContext, useContext } from "react";
import type { Map as MapView } from "@/lib/map";

export const MapContext = createContext<{ map: MapView | null }>({ map: null });

/** The map that the component stands in. */
export const useMap = (): MapView => {
  const { map } = useContext(MapContext);
  if (!map) throw new Error("Map context required");
  return map;
};
