import type { Domain } from "../domain.ts";
import { invalid } from "../refusal.ts";

type Position = [longitude: number, latitude: number];

/** Half a mile, the side of a quarter section, around the sample farm. */
const WIDTH = 0.00973;
const HEIGHT = 0.00723;
/** Roads and ditches keep the land apart. */
const MARGIN = 0.00015;
/** More would fill no screen. */
const MOST = 600;

/** The same choice for a piece of land on every call. */
const choose = (column: number, row: number) => Math.abs((column * 73 + row * 151) % 7);

const toRing = (...corners: Position[]) => [...corners, corners[0]];

/** A quarter section: whole, halved, or with a creek along one corner. */
const getOutlines = (column: number, row: number) => {
  const [west, south] = [column * WIDTH + MARGIN, row * HEIGHT + MARGIN];
  const [east, north] = [(column + 1) * WIDTH - MARGIN, (row + 1) * HEIGHT - MARGIN];
  const [middle, half] = [(west + east) / 2, (south + north) / 2];
  switch (choose(column, row)) {
    case 0:
      return [
        toRing([west, south], [west, north], [middle, north], [middle, south]),
        toRing([middle, south], [middle, north], [east, north], [east, south]),
      ];
    case 1:
      return [
        toRing([west, south], [west, half], [east, half], [east, south]),
        toRing([west, half], [west, north], [east, north], [east, half]),
      ];
    case 2:
      return [toRing([west, south], [west, north], [middle, north], [east, half], [east, south])];
    default:
      return [toRing([west, south], [west, north], [east, north], [east, south])];
  }
};

const toFeatures = (column: number, row: number) =>
  getOutlines(column, row).map((ring, part) => ({
    type: "Feature",
    properties: { id: `${column}.${row}.${part}` },
    geometry: { type: "Polygon", coordinates: [ring] },
  }));

const parseRing = (text: string | null): Position[] => {
  try {
    return JSON.parse(text ?? "").coordinates[0];
  } catch {
    throw invalid({ geometry: "malformed" });
  }
};

const findOutlines = (ring: Position[]) => {
  const columns = ring.map(([longitude]) => Math.floor(longitude / WIDTH));
  const rows = ring.map(([, latitude]) => Math.floor(latitude / HEIGHT));
  const [firstColumn, firstRow] = [Math.min(...columns), Math.min(...rows)];
  const width = Math.max(...columns) - firstColumn + 1;
  const height = Math.max(...rows) - firstRow + 1;
  if (!(width * height <= MOST)) return [];
  return Array.from({ length: width * height }, (_, at) =>
    toFeatures(firstColumn + (at % width), firstRow + Math.floor(at / width)),
  ).flat();
};

/** The outlines of farm land that the authorities know. */
export const clus: Domain = {
  rest: {
    "GET /clus": (_visit, { query }) =>
      Response.json(findOutlines(parseRing(query.get("geometry"))), {
        headers: { "Cache-Control": "private, max-age=86400" },
      }),
  },
};
