/*
 * Fills a shape with slanted stripes in two colours. The pattern is a tile 6 units wide, half in
 * each colour, repeated across the shape in the drawing's own units, so stripes are equally wide
 * on small and large shapes.
 */
import type { Geometry, Position } from "geojson";
import { useId } from "react";
import { toPath } from "./drawShapes";

interface StripedShapeProps {
  colors: readonly [string, string];
  geometry: Geometry | null;
  project: (position: Position) => [x: number, y: number];
}

/** Land that belongs to two things. */
export const StripedShape = ({ colors: [first, second], geometry, project }: StripedShapeProps) => {
  // Pattern ids count for the whole page, and a list holds many drawings. With a shared id, shapes
  // could take their stripes from another field.
  const id = useId();
  return (
    <>
      <pattern
        id={id}
        width={6}
        height={6}
        patternTransform="rotate(120)"
        patternUnits="userSpaceOnUse"
      >
        <rect width={3} height={6} fill={first} />
        <rect x={3} width={3} height={6} fill={second} />
      </pattern>
      <path d={toPath(geometry, project)} fill={`url(#${id})`} />
    </>
  );
};
