import type { Geometry } from "geojson";
import { formatDecimals } from "@/lib/format";
import { GeoJsonLayer, getFeature } from "@/lib/map";
import type { DisplayLayer } from "./DisplayLayer";

interface FieldBoundary {
  id: number;
  acreage: number;
  geometry?: Geometry | null;
}

/** Counts metres around a field that is only a point. */
const POINT_RADIUS = 20;

const outline = { color: "#fff", fillOpacity: 0, opacity: 1, weight: 2 };

const toOutline = ({ id, geometry }: FieldBoundary) => {
  const feature = getFeature({ geometry, id });
  if (geometry?.type !== "Point") return feature;
  return { ...feature, properties: { ...feature.properties, radius: POINT_RADIUS } };
};

/** The boundary of a field, described by what grows there, as soon as that is known. */
export const getFieldLayers = (
  field: FieldBoundary,
  fieldCrops?: readonly { commodity: { name: string } }[],
) => {
  const { id, acreage, geometry } = field;
  const crops = fieldCrops?.map(({ commodity }) => commodity.name).join(", ");
  const layer = {
    field_id: id,
    acreage,
    geometry,
    type: "crops",
    layer: new GeoJsonLayer({ feature: toOutline(field), style: outline }),
    details: {
      title: `${formatDecimals(acreage)} ac`,
      description: crops || (fieldCrops ? "No Crop" : ""),
    },
  } satisfies DisplayLayer & Partial<FieldBoundary>;
  return [layer];
};
