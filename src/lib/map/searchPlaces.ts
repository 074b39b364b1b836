/*
 * Looks up places for a typed text and returns them as GeoJSON features with a name and a center.
 * With a map token in the settings it asks the geocoding service directly, otherwise a relative
 * path on the page's own host. A failed answer becomes an error.
 */
import type { Feature, Geometry, Position } from "geojson";
import { fetchInTime } from "../ajax";
import { settings } from "../settings";

export interface Place extends Feature<Geometry> {
  id: string;
  place_name: string;
  center: Position;
}

const getAddress = (text: string): string => {
  const { mapServiceHost, mapServiceToken } = settings;
  if (!mapServiceToken) return `/v2.0/places?${new URLSearchParams({ text })}`;
  const options = new URLSearchParams({
    access_token: mapServiceToken,
    country: "us,ca",
    language: "en",
    proximity: "ip",
    types: "place,postcode,address",
  });
  // The text is part of the path here, so a typed "/" or "?" must be encoded.
  const path = `/geocoding/v5/mapbox.places/${encodeURIComponent(text)}.json`;
  return `https://${mapServiceHost}${path}?${options}`;
};

/** Places in the United States and Canada by name, address or "longitude, latitude". */
export const searchPlaces = async (text: string): Promise<Place[]> => {
  const response = await fetchInTime(getAddress(text));
  if (!response.ok) throw new Error(`The place search answered ${response.status}`);
  const { features } = await response.json();
  return features ?? [];
};
