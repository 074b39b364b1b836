import type { Geometry, Position } from "geojson";
import { toMercator } from "@/lib/map/geometry/mercator";

/** What shapes are drawn into, in units of the drawing. */
export interface Frame {
  width: number;
  height: number;
  /** Left free on every side. */
  margin: number;
}

type Project = (position: Position) => [x: number, y: number];

const getPolygons = (geometry: Geometry | null | undefined): Position[][][] => {
  if (geometry?.type === "Polygon") return [geometry.coordinates];
  return geometry?.type === "MultiPolygon" ? geometry.coordinates : [];
};

const toFlatMap: Project = ([longitude, latitude]) => [
  (longitude * Math.PI) / 180,
  -toMercator(latitude),
];

/** Fits a shape into a frame, north up. Others drawn with the result keep their place beside it. */
export const fitShape = (geometry: Geometry, { width, height, margin }: Frame): Project => {
  const points = getPolygons(geometry).flat(2).map(toFlatMap);
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [top, bottom] = [Math.min(...ys), Math.max(...ys)];
  const scale = Math.min(
    (width - 2 * margin) / (right - left),
    (height - 2 * margin) / (bottom - top),
  );
  return (position) => {
    const [x, y] = toFlatMap(position);
    return [
      width / 2 + (x - (left + right) / 2) * scale,
      height / 2 + (y - (top + bottom) / 2) * scale,
    ];
  };
};

/** The outline of a shape as the path of a vector drawing. */
export const toPath = (geometry: Geometry | null | undefined, project: Project): string =>
  getPolygons(geometry)
    .flat()
    .map((ring) => {
      const points = ring.map((position) =>
        project(position)
          .map((unit) => unit.toFixed(1))
          .join(" "),
      );
      return `M${points.join("L")}Z`;
    })
    .join("");
