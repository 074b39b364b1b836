/*
 * Turns a Leaflet position into a GeoJSON point, longitude first and rounded to six decimals.
 */
import type { Point } from "geojson";
import type { LatLng } from "leaflet";

/** To about ten centimetres. */
const round = (degrees: number) => Number(degrees.toFixed(6));

export const toPoint = ({ lat, lng }: LatLng): Point => ({
  type: "Point",
  coordinates: [round(lng), round(lat)],
});
