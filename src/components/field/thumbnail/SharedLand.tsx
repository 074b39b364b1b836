/*
 * Finds the pair of crops with the largest overlap and draws that overlap over the crops in
 * stripes of their two colours. Other pairs that overlap stay as they are.
 */
import type { Position } from "geojson";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { getLargestIntersection } from "@/lib/map/geometry/overlap";
import type { ThumbnailCrop } from "./getCropShapes";
import { StripedShape } from "./StripedShape";

interface SharedLandProps {
  crops: readonly ThumbnailCrop[];
  project: (position: Position) => [x: number, y: number];
}

/** Stripes in two crops' colours where both grow. Loads apart, as few fields have any. */
export const SharedLand = ({ crops, project }: SharedLandProps) => {
  const shared = getLargestIntersection(crops);
  // Nothing to add, so the plain crops beneath stay visible.
  if (!shared) return null;
  const [first, second] = shared.crops.map(
    ({ commodity }) => getCropStylesFromColor(commodity.color).fill,
  );
  return (
    <StripedShape
      colors={[first, second]}
      geometry={shared.intersection.geometry}
      project={project}
    />
  );
};
