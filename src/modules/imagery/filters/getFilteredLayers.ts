import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { type ImageryFilters, NO_GROUP } from "./ImageryFilters";

interface Picture {
  field: Pick<FieldLayerFragment["field"], "group" | "id" | "isIrrigated">;
}

/** The pictures of the fields that pass every filter. */
export const getFilteredLayers = <Layer extends Picture>(
  layers: readonly Layer[],
  { commodities, groups, irrigation }: ImageryFilters,
): Layer[] => {
  const growing = new Set(commodities.flatMap(({ fields }) => fields));
  return layers.filter(({ field }) => {
    if (commodities.length && !growing.has(field.id)) return false;
    if (groups.length && !groups.includes(field.group?.id ?? NO_GROUP)) return false;
    // Irrigated and not irrigated together are all fields.
    if (irrigation.length !== 1) return true;
    return Boolean(field.isIrrigated) === (irrigation[0] === "irrigation_true");
  });
};
