import type { Feature, Geometry } from "geojson";
import type { Shape } from "./layers/GeoJsonLayer";
import { getThumbnail } from "./pictures";

/** Fields of more acres get no satellite pictures and no soil data. */
export const TOO_BIG_ACREAGE = 1000;

/** A shape drawn as a circle: its polygon, with `centroid` and `radius` (metres) in the properties. */
export type CircleFeature = Feature;

interface DrawnShape {
  geometry?: Geometry | null;
  geometricCircumference?: CircleFeature | null;
}

export interface FieldShape extends DrawnShape {
  id?: number | string | null;
  centroid?: Geometry | null;
}

export interface CropShape extends FieldShape {
  commodity?: { color?: string | null } | null;
  field?: { id?: number | string | null } | null;
}

/** The stored circle of a shape or its geometry, under an id. */
export const getFeature = ({
  geometry,
  geometricCircumference,
  id,
}: DrawnShape & { id?: number | string }): Shape =>
  geometricCircumference
    ? {
        ...geometricCircumference,
        properties: { ...geometricCircumference.properties, id },
      }
    : { type: "Feature", geometry: geometry ?? null, properties: { id } };

interface CropFeatureOptions {
  /** Wins over the commodity's colour. */
  color?: string;
  crop?: CropShape | null;
  field?: FieldShape | null;
}

/** A crop as the map draws it; without a crop, its field. */
export const getCropGeoJSON = ({ color, crop, field }: CropFeatureOptions): Shape => {
  const record = crop ?? field;
  return {
    type: "Feature",
    geometry: record?.geometry ?? null,
    properties: {
      centroid: record?.centroid,
      color: color || crop?.commodity?.color || "gray",
      field: { id: crop?.field?.id ?? field?.id },
      ...(crop && { id: crop.id }),
      ...record?.geometricCircumference?.properties,
    },
  };
};

/** The address of a field's picture from above. */
export const getIconPath = (
  field: { geometry?: Geometry | null },
  options?: { width?: number; height?: number },
): string => {
  const { geometry } = field;
  const hasPlace = ["Point", "Polygon", "MultiPolygon"].includes(geometry?.type ?? "");
  return geometry && hasPlace ? getThumbnail(geometry, options) : "/images/fields/unknown.png";
};
