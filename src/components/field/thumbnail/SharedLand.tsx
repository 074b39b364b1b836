import type { Position } from "geojson";
import { useId } from "react";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { getLargestIntersection } from "@/lib/map/geometry/overlap";
import { toPath } from "./drawShapes";
import type { ThumbnailCrop } from "./getCropShapes";

interface SharedLandProps {
  crops: readonly ThumbnailCrop[];
  project: (position: Position) => [x: number, y: number];
}

/** Stripes in two crops' colours where both grow. Loads apart, as few fields have any. */
export const SharedLand = ({ crops, project }: SharedLandProps) => {
  const id = useId();
  const shared = getLargestIntersection(crops);
  if (!shared) return null;
  const [first, second] = shared.crops.map(({ commodity }) =>
    getCropStylesFromColor(commodity.color),
  );
  return (
    <>
      <pattern
        id={id}
        width={6}
        height={6}
        patternTransform="rotate(120)"
        patternUnits="userSpaceOnUse"
      >
        <rect width={3} height={6} fill={first.fill} />
        <rect x={3} width={3} height={6} fill={second.fill} />
      </pattern>
      <path d={toPath(shared.intersection.geometry, project)} fill={`url(#${id})`} />
    </>
  );
};
