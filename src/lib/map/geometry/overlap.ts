import type { GeoJSON as AnyGeoJSON, Feature, Geometry } from "geojson";
import { calculateAcreage } from "./acreage";
import { type Area, getIntersection } from "./overlay";

/** Whether an overlap is more than the given share of either shape. */
export const hasOverlap = (
  overlapAcreage: number,
  geometry1: AnyGeoJSON,
  geometry2: AnyGeoJSON,
  threshold = 0.001,
): boolean =>
  [geometry1, geometry2].some(
    (geometry) => overlapAcreage / calculateAcreage(geometry) > threshold,
  );

interface CropArea {
  /** Missing while the crop isn't drawn. */
  geometry?: Geometry | null;
}

export interface LargestIntersection<Crop extends CropArea> {
  acreage: number;
  intersection: Feature<Area>;
  crops: [first: Crop, second: Crop];
}

/** The two crops that share the most land, if that is more than the given share of either. */
export const getLargestIntersection = <Crop extends CropArea>(
  cropList: readonly Crop[],
  threshold = 0.05,
): LargestIntersection<Crop> | null => {
  let largest: LargestIntersection<Crop> | null = null;
  for (const [index, first] of cropList.entries()) {
    for (const second of cropList.slice(index + 1)) {
      const intersection = getIntersection(first.geometry, second.geometry);
      if (!intersection || !first.geometry || !second.geometry) continue;
      const acreage = calculateAcreage(intersection);
      if (acreage <= (largest?.acreage ?? 0)) continue;
      if (!hasOverlap(acreage, first.geometry, second.geometry, threshold)) continue;
      largest = { acreage, intersection, crops: [first, second] };
    }
  }
  return largest;
};
