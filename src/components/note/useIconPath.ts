import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { NoteDraft } from "@/collection/graphql/notes";
import { mapUtils, toLatLng } from "@/lib/map";

/**
 * The address of a picture of the land around a note; without a place of its own, around the middle
 * of its field.
 */
export const useIconPath = ({ fieldId, geometry }: NoteDraft): string | undefined => {
  const { data } = useQuery(getBasicFieldsData, {
    client: marketingClient,
    skip: Boolean(geometry),
  });
  const place = toLatLng(geometry ?? data?.fields.find(({ id }) => id === fieldId)?.centroid);
  if (!place) return undefined;
  const [lat, lng] = place;
  return mapUtils.getImageUrl({ height: 250, lat, lng, width: 450, zoom: 16 });
};
