import { useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { UserConfigSchema, useUserConfig } from "@/collection/graphql/userConfig";
import { useCurrentEnterprise } from "@/hooks";
import { getLocation } from "@/lib/getLocation";
import type { MapOptions } from "@/lib/map";

const FARM_ZOOM = 14;
const CLOSEST_ZOOM = 19;

/** What every user is given who has not left a map yet. */
const { mapBounds: noView } = UserConfigSchema.getDefault();

const readPlace = (text: string): [latitude: number, longitude: number] => {
  const [latitude, longitude] = text.split(",").map(Number);
  return [latitude, longitude];
};

/** Where the user last left a map, or else the middle of the farm. */
export const useFirstView = (fields: readonly BasicFieldFragment[]): MapOptions => {
  const config = useUserConfig();
  const { currentEnterprise: enterprise } = useCurrentEnterprise();
  const [view] = useState(() => {
    const { center, zoom } = config("mapBounds");
    const isSaved = center !== noView.center;
    return {
      center: readPlace(isSaved ? center : getLocation({ enterprise, fields })),
      zoom: Math.min((isSaved && zoom) || FARM_ZOOM, CLOSEST_ZOOM),
    };
  });
  return view;
};
