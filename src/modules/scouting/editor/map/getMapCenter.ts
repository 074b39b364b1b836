import type { Geometry } from "geojson";
import type { LatLngTuple } from "leaflet";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { NoteDraft } from "@/collection/graphql/notes";
import { UserConfigSchema } from "@/collection/graphql/userConfig";
import { getLocation } from "@/lib/getLocation";

interface Surroundings {
  enterprise?: Parameters<typeof getLocation>[0]["enterprise"];
  fields: readonly BasicFieldFragment[];
  /** "latitude,longitude" of the farm map's last view. */
  savedCenter: string;
}

const readPoint = (geometry?: Geometry | null): LatLngTuple | undefined => {
  if (geometry?.type !== "Point") return undefined;
  const [longitude, latitude] = geometry.coordinates;
  return [latitude, longitude];
};

const readCenter = (text: string): LatLngTuple => {
  const [latitude, longitude] = text.split(",").map(Number);
  return [latitude, longitude];
};

/** Where the map of a note opens: at its place, its field, the last view of the farm, or the farm. */
export const getMapCenter = (
  { fieldId, geometry }: NoteDraft,
  { enterprise, fields, savedCenter }: Surroundings,
): LatLngTuple => {
  const field = fields.find(({ id }) => id === fieldId);
  // A user who has never moved the farm map has the middle of the country for a view.
  const isSaved = savedCenter !== UserConfigSchema.getDefault().mapBounds.center;
  return (
    readPoint(geometry) ??
    readPoint(field?.centroid) ??
    readCenter(isSaved ? savedCenter : getLocation({ enterprise, fields }))
  );
};
