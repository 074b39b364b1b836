import { geolocationClearWatch, geolocationWatchPosition } from "@/mobile";

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export const watchOptions = { enableHighAccuracy: true, maximumAge: 10_000, timeout: 10_000 };

/** Follows the phone's position until the returned function is called. */
export const watchPhonePosition = (onMove: (coordinates: Coordinates) => void): (() => void) => {
  let isStopped = false;
  const watch = geolocationWatchPosition(watchOptions, (position) => {
    if (position?.coords && !isStopped) onMove(position.coords);
  });
  return () => {
    isStopped = true;
    // The id may still be on its way. A watch that the user refused has none.
    watch.then(geolocationClearWatch, () => undefined);
  };
};
