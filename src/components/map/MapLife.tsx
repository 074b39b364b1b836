import { type RefObject, useEffect, useState } from "react";
import { type MapOptions, Map as MapView, takeOffLayer } from "@/lib/map";

interface MapLifeProps {
  element: RefObject<HTMLElement | null>;
  /** Later changes have no effect. */
  options: MapOptions;
  onChange: (map: MapView | null) => void;
}

/**
 * Creates the map and removes it. It stands behind the components that draw on the map, as those
 * that stand first are told first to clean up.
 */
export const MapLife = ({ element, options, onChange }: MapLifeProps) => {
  const [firstOptions] = useState(options);

  useEffect(() => {
    if (!element.current) return;
    const map = new MapView(element.current, firstOptions);
    onChange(map);
    return () => {
      onChange(null);
      for (const layer of firstOptions.layers ?? []) takeOffLayer(map, layer);
      map.remove();
    };
  }, [element, firstOptions, onChange]);

  return null;
};
