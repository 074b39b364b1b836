/*
 * Puts a map with one marker into a box once React has mounted it.
 */
import { useEffect, useRef } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Map as MapView } from "@/lib/map";

interface ElevatorMapProps {
  buyer: { latitude: number; longitude: number };
}

const ZOOM = 16;

const { map } = kitStyleSheet.create({ map: { height: 300, zIndex: 0 } });

/** Where a buyer takes the grain. */
export const ElevatorMap = ({ buyer: { latitude, longitude } }: ElevatorMapProps) => {
  const box = useRef<HTMLDivElement>(null);
  // Depends on the two numbers and not on the buyer, so a new object with the same place doesn't
  // rebuild the map.
  useEffect(() => {
    if (!box.current) return;
    const place: [number, number] = [latitude, longitude];
    const view = new MapView(box.current, { center: place, zoom: ZOOM });
    view.addMarker(place);
    // The old map must leave the box before another is created in it.
    return () => void view.remove();
  }, [latitude, longitude]);
  return <div ref={box} className={kitStyleSheet.css(map)} id="map" />;
};
