import type { Polygon } from "geojson";
// The map library's index needs a browser.
import { type PictureProjection, projectOnPicture } from "@/lib/map/pictureProjection";
import { getCreeks } from "./creeks.ts";
import { getParcels } from "./parcels.ts";
import { findSections } from "./sections.ts";

/**
 * A view of the world's map, which map services cut into tiles of 512 pixels: at zoom 0 one shows the
 * whole world, and each step doubles their number in a row.
 */
export interface GroundView {
  zoom: number;
  /** The middle, counted in tiles from the map's north-west corner. */
  column: number;
  row: number;
  /** Counts pixels. */
  width: number;
  height: number;
}

export const TILE_SIZE = 512;
/** Counts square miles: from further away the fields would be specks. */
const LARGEST_VIEW = 64;

/** The color of grass, roads and yards. */
const BETWEEN = "#9a9f8a";
const WATER = "#6f8790";
const FIELDS = ["#7b8a68", "#84906c", "#728263", "#8b9270", "#7f8b72"] as const;

/** From here on the passes of the planter can be seen. */
const CLOSE_ZOOM = 15;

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

/** Lines across or along the fields, which meet those of the next tile. */
const drawPasses = ({ column, height, row, width, zoom }: GroundView): string => {
  const gap = 2 ** (Math.round(zoom) - 12);
  const left = width / 2 - column * TILE_SIZE;
  const top = height / 2 - row * TILE_SIZE;
  const patterns = [`M0 0h${gap}`, `M0 0v${gap}`].map(
    (line, direction) =>
      `<pattern id="passes${direction}" width="${gap}" height="${gap}" patternUnits="userSpaceOnUse" patternTransform="translate(${left % gap} ${top % gap})"><path stroke="#000" stroke-opacity=".12" stroke-width="${gap / 8}" d="${line}"/></pattern>`,
  );
  return `<defs>${patterns.join("")}</defs>`;
};

/** The land as it is seen from above, or nothing when the view shows too much of it. */
export const drawGround = (view: GroundView): string | undefined => {
  const { column, height, row, width, zoom } = view;
  const [east, south] = [width / TILE_SIZE / 2, height / TILE_SIZE / 2];
  const southWest = locate(zoom, column - east, row + south);
  const northEast = locate(zoom, column + east, row - south);
  const sections = findSections([...southWest, ...northEast], LARGEST_VIEW);
  if (!sections) return undefined;

  const projection: PictureProjection = {
    center: locate(zoom, column, row),
    scale: (TILE_SIZE * 2 ** zoom) / (2 * Math.PI),
    viewBox: { width, height },
  };
  const isClose = zoom >= CLOSE_ZOOM;
  const creeks = sections.flatMap(getCreeks).map((creek) => draw(projection, creek, WATER));
  const fields = sections.flatMap((section) =>
    getParcels(section).flatMap(({ geometry }, index) => {
      const turn = Math.abs(section.column * 2 + section.row * 3 + index);
      const colors = [
        FIELDS[turn % FIELDS.length],
        ...(isClose ? [`url(#passes${turn % 2})`] : []),
      ];
      return colors.map((color) => draw(projection, geometry, color));
    }),
  );
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">`,
    isClose ? drawPasses(view) : "",
    `<path fill="${BETWEEN}" d="M0 0h${width}v${height}H0z"/>`,
    ...creeks,
    ...fields,
    "</svg>",
  ].join("");
};
