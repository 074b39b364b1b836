import type { Feature, Polygon } from "geojson";
import type { LatLng } from "leaflet";
import { fetchInTime } from "@/lib/ajax";

/** The known outline of a piece of farm land. */
export type Clu = Feature<Polygon, { id: number | string }>;

/** The outlines within a rectangle of the map. They hardly change: any earlier answer will do. */
export const loadClus = async (northEast: LatLng, southWest: LatLng): Promise<Clu[]> => {
  const { lat: north, lng: east } = northEast;
  const { lat: south, lng: west } = southWest;
  const ring = [
    [east, north],
    [west, north],
    [west, south],
    [east, south],
    [east, north],
  ];
  const geometry = JSON.stringify({ type: "Polygon", coordinates: [ring] });
  const ask = (cache: RequestCache) => fetchInTime(`/v2.0/clus?geometry=${geometry}`, { cache });
  // The browser may have kept what a gateway answered in the farm's place.
  const response = await ask("force-cache").catch(() => ask("reload"));
  if (!response.ok) throw new Error(`The outlines' server answered ${response.status}`);
  return response.json();
};
