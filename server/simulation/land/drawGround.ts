import type { Polygon } from "geojson";
// The map library's index needs a browser.
import { type PictureProjection, projectOnPicture } from "@/lib/map/pictureProjection";
import { getCreeks } from "./creeks.ts";
import { getParcels } from "./parcels.ts";
import { findSections } from "./sections.ts";

/** A square of the world's map as map services count them: at zoom 0 one shows the whole world. */
export interface Tile {
  zoom: number;
  x: number;
  y: number;
}

const SIZE = 512;
/** In square miles: from further away the fields would be specks. */
const LARGEST_VIEW = 64;

/** The color of grass, roads and yards. */
const BETWEEN = "#9a9f8a";
const WATER = "#6f8790";
const FIELDS = ["#7b8a68", "#84906c", "#728263", "#8b9270", "#7f8b72"] as const;

/** The place at a column and row of tiles; halves are in a tile's middle. */
const locate = (
  zoom: number,
  column: number,
  row: number,
): [longitude: number, latitude: number] => {
  const turn = 2 ** (1 - zoom) * Math.PI;
  const latitude = Math.atan(Math.sinh(Math.PI - row * turn));
  return [((column * turn - Math.PI) * 180) / Math.PI, (latitude * 180) / Math.PI];
};

const draw = (projection: PictureProjection, { coordinates }: Polygon, color: string) => {
  const rings = coordinates.map((ring) => {
    const points = ring.map((place) =>
      projectOnPicture(projection, place)
        .map((pixel) => pixel.toFixed(1))
        .join(" "),
    );
    return `M${points.join("L")}Z`;
  });
  return `<path fill="${color}" fill-rule="evenodd" d="${rings.join("")}"/>`;
};

/** The land as it is seen from above, or nothing when the tile shows too much of it. */
export const drawGround = ({ zoom, x, y }: Tile): string | undefined => {
  const bounds = [...locate(zoom, x, y + 1), ...locate(zoom, x + 1, y)] as const;
  const sections = findSections([...bounds], LARGEST_VIEW);
  if (!sections) return undefined;

  const projection: PictureProjection = {
    center: locate(zoom, x + 0.5, y + 0.5),
    scale: (SIZE * 2 ** zoom) / (2 * Math.PI),
    viewBox: { width: SIZE, height: SIZE },
  };
  const creeks = sections.flatMap(getCreeks).map((creek) => draw(projection, creek, WATER));
  const fields = sections.flatMap((section) =>
    getParcels(section).map(({ geometry }, index) => {
      const turn = Math.abs(section.column * 2 + section.row * 3 + index);
      return draw(projection, geometry, FIELDS[turn % FIELDS.length]);
    }),
  );
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">`,
    `<path fill="${BETWEEN}" d="M0 0h${SIZE}v${SIZE}H0z"/>`,
    ...creeks,
    ...fields,
    "</svg>",
  ].join("");
};
