import type { Geometry } from "geojson";
import { round } from "lodash-es";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { CircleFeature } from "@/lib/map";
import { getSoleField } from "./getSoleField";

/** Where and how much of a crop grows. */
interface CropArea {
  geometry: Geometry | null;
  geometricCircumference: CircleFeature | null;
}

export interface CropFormValues extends CropArea {
  /** The edited crop's id; a new crop has none. */
  id?: number;
  fields: readonly BasicFieldFragment[];
  cropYear: number;
  commodityId: number | null;
  /** The acres are a text once they have been typed. */
  acreage?: number | string;
}

/** A crop to edit, which has an id, or what a new one starts with. */
export interface CropDefaults extends Partial<CropArea> {
  id?: number;
  cropYear: number;
  commodity?: { id: number } | null;
  commodityId?: number | null;
  acreage?: number | null;
}

/** A filled-in form. */
export interface SavedCrop extends CropArea {
  id?: number;
  /** The chosen fields that don't grow the commodity yet, or only since an earlier try. */
  fields: readonly BasicFieldFragment[];
  cropYear: number;
  commodityId: number;
  /** Crops on several fields have none: each covers its field. */
  acreage?: number;
}

const getStartingAcreage = (
  { id, acreage }: CropDefaults,
  fields: readonly BasicFieldFragment[],
) => {
  if (id !== undefined) return acreage;
  const field = getSoleField(fields);
  return field ? (acreage ?? field.acreage) : undefined;
};

export const getStartingValues = (
  crop: CropDefaults,
  fields: readonly BasicFieldFragment[],
): CropFormValues => {
  const { id, cropYear, geometry = null, geometricCircumference = null } = crop;
  const acreage = getStartingAcreage(crop, fields);
  return {
    id,
    fields,
    cropYear,
    commodityId: crop.commodity?.id ?? crop.commodityId ?? null,
    acreage: acreage == null ? undefined : round(acreage, 2),
    geometry,
    geometricCircumference,
  };
};
