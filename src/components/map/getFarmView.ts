import { UserConfigSchema, type UserConfigValues } from "@/collection/graphql/userConfig";
import { getLocation } from "@/lib/getLocation";
import { type MapOptions, readLatLng } from "@/lib/map";

const FARM_ZOOM = 14;
const CLOSEST_ZOOM = 19;

/** What everybody is given who has not left a map yet. */
const noView = UserConfigSchema.getDefault().mapBounds;

/** Where the user last left a map, or else the middle of the farm. */
export const getFarmView = (
  { center, zoom }: UserConfigValues["mapBounds"],
  farm: Parameters<typeof getLocation>[0],
) => {
  const isSaved = center !== noView.center;
  return {
    center: readLatLng(isSaved ? center : getLocation(farm)),
    zoom: Math.min((isSaved && zoom) || FARM_ZOOM, CLOSEST_ZOOM),
  } satisfies MapOptions;
};
