/*
 * Compares a boundary with the farm's other fields and returns a message along with the fields it
 * lies on, ready to be marked on the map. Without such a field the result is an empty object,
 * which adds nothing when spread into another.
 */
import type { Feature, Geometry } from "geojson";
import { type CheckedShape, getIntersection, hasOverlap, mapUtils } from "@/lib/map";

export interface FarmField {
  id: number;
  name: string;
  geometry?: Geometry | null;
}

/** What to tell of a boundary that lies on other fields of the farm. */
export const findOverlaps = (
  shape: Geometry | null,
  fields: readonly FarmField[],
  ownId?: number,
): Pick<CheckedShape, "message" | "temporaryFeatures"> => {
  const isOverlapped = ({ id, geometry }: FarmField) => {
    // An edited field would otherwise overlap with its own stored boundary. Without `ownId` no
    // field is skipped.
    const shared = id === ownId ? null : getIntersection(shape, geometry);
    if (!shape || !geometry || !shared) return false;
    // Touching isn't enough: the shared acreage is weighed against both shapes.
    return hasOverlap(mapUtils.calculateAcreage(shared), shape, geometry);
  };
  const toFeature = ({ id, name, geometry }: FarmField): Feature[] =>
    geometry ? [{ type: "Feature", geometry, properties: { id, name } }] : [];

  const temporaryFeatures = fields.filter(isOverlapped).flatMap(toFeature);
  if (!temporaryFeatures.length) return {};
  return { message: "This shape overlaps with an existing boundary", temporaryFeatures };
};
