import type { Geometry } from "geojson";
import { GeoJsonLayer, getFeature } from "@/lib/map";
import type { DisplayLayer } from "./DisplayLayer";
import { formatNumber } from "./formats";

interface FieldBoundary {
  id: number;
  acreage: number;
  geometry?: Geometry | null;
}

const outline = { color: "#fff", fillOpacity: 0, opacity: 1, weight: 2 };

/** The boundary of a field, described by what grows there. */
export const getFieldLayers = (
  { id, acreage, geometry }: FieldBoundary,
  fieldCrops: readonly { commodity: { name: string } }[],
) => {
  const crops = fieldCrops.map(({ commodity }) => commodity.name).join(", ");
  const layer = {
    field_id: id,
    acreage,
    geometry,
    type: "crops",
    layer: new GeoJsonLayer({ feature: getFeature({ geometry, id }), style: outline }),
    details: { title: `${formatNumber(acreage)} ac`, description: crops || "No Crop" },
  } satisfies DisplayLayer & Partial<FieldBoundary>;
  return [layer];
};
