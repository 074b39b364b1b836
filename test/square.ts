import type { Polygon } from "geojson";

/** A piece of land. Its sides are measured as its map measures: a hundredth of a degree gives some 200 acres. */
export const square = (x: number, y: number, side = 0.01): Polygon => {
  const [east, north] = [x + side, y + side];
  const ring = [
    [x, y],
    [x, north],
    [east, north],
    [east, y],
    [x, y],
  ];
  return { type: "Polygon", coordinates: [ring] };
};
