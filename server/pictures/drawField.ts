/*
 * Paints land into a PNG row by row: it finds where the latitude of a row crosses the rings, asks
 * for a color at the centre of each pixel between paired crossings, and leaves the rest
 * transparent.
 */
import bbox from "@turf/bbox";
import type { MultiPolygon, Polygon, Position } from "geojson";
import type { Color } from "./colors.ts";
import { encodePng } from "./encodePng.ts";

const LONGEST_SIDE = 200;

const ringsOf = ({ type, coordinates }: Polygon | MultiPolygon) =>
  type === "Polygon" ? coordinates : coordinates.flat();

/** Where a parallel enters the land and leaves it again, from west to east. */
const getCrossings = (rings: Position[][], latitude: number) =>
  rings
    .flatMap((ring) =>
      ring.slice(1).flatMap(([toX, toY], index) => {
        const [fromX, fromY] = ring[index];
        // An end on the latitude itself counts as below, so a line through a corner is not counted
        // twice, and level edges never reach the division by zero.
        if (fromY > latitude === toY > latitude) return [];
        return fromX + ((toX - fromX) * (latitude - fromY)) / (toY - fromY);
      }),
    )
    .sort((a, b) => a - b);

/** A picture that fits on the land's bounding box, transparent beside the land and where no color is known. */
export const drawField = (
  land: Polygon | MultiPolygon,
  colorAt: (place: Position) => Color | undefined,
): Buffer => {
  const [west, south, east, north] = bbox(land);
  const rings = ringsOf(land);
  // A degree of longitude narrows towards the poles: at 60 degrees it is half as wide as one of
  // latitude.
  const shrink = Math.cos((south * Math.PI) / 180);
  const pixel = Math.max((east - west) * shrink, north - south) / LONGEST_SIDE;
  const width = Math.max(1, Math.round(((east - west) * shrink) / pixel));
  const height = Math.max(1, Math.round((north - south) / pixel));
  const pixels = new Uint8Array(width * height * 4);
  const toColumn = (longitude: number) => Math.round(((longitude - west) / (east - west)) * width);
  for (let y = 0; y < height; y++) {
    const latitude = north - ((y + 0.5) * (north - south)) / height;
    const crossings = getCrossings(rings, latitude).map(toColumn);
    // Holes need no special care: crossings at 10, 40, 60 and 90 fill columns 10 to 39 and 60 to
    // 89.
    for (let pair = 0; pair < crossings.length; pair += 2) {
      for (let x = crossings[pair]; x < crossings[pair + 1]; x++) {
        const place = [west + ((x + 0.5) * (east - west)) / width, latitude];
        const color = colorAt(place);
        if (color) pixels.set([...color, 255], (y * width + x) * 4);
      }
    }
  }
  return encodePng({ width, height, pixels });
};
