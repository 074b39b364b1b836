import { useQuery } from "@apollo/client/react";
import type { Point } from "geojson";
import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { NoteDraft } from "@/collection/graphql/notes";
import { mapUtils } from "@/lib/map";

/** The address of a picture of the land from above, with the point in its middle. */
export const getIconPath = (
  { coordinates: [lng, lat] }: Point,
  options?: { height?: number; width?: number; zoom?: number },
): string => mapUtils.getImageUrl({ height: 250, width: 450, zoom: 16, ...options, lat, lng });

/** The picture of a note's place; without one of its own, of the middle of its field. */
export const useIconPath = ({ fieldId, geometry }: NoteDraft): string | undefined => {
  const { data } = useQuery(getBasicFieldsData, {
    client: marketingClient,
    skip: Boolean(geometry),
  });
  const place = geometry ?? data?.fields.find(({ id }) => id === fieldId)?.centroid;
  return place?.type === "Point" ? getIconPath(place) : undefined;
};
