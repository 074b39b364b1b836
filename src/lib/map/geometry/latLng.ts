import type { Geometry } from "geojson";
import type { LatLngTuple } from "leaflet";

/** A stored point as the map takes it. Stored shapes name the longitude first, the map the latitude. */
export const toLatLng = (geometry?: Geometry | null): LatLngTuple | undefined => {
  if (geometry?.type !== "Point") return undefined;
  const [longitude, latitude] = geometry.coordinates;
  return [latitude, longitude];
};

/** Reads "latitude,longitude". */
export const readLatLng = (text: string): LatLngTuple => {
  const [latitude, longitude] = text.split(",").map(Number);
  return [latitude, longitude];
};
