import type { Geometry, Position } from "geojson";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { dropFineCorners } from "@/lib/map/geometry/dropFineCorners";
import { type Area, coverOnce } from "@/lib/map/geometry/overlay";
import { roundGeometry } from "@/lib/map/geometry/rings";
import { isShape } from "../../fields/shapes.ts";
import type { Drawn } from "./Drawn.ts";
import { readRow } from "./readRow.ts";
import { UnreadableFile } from "./UnreadableFile.ts";

/** A field to be, as a file describes it. */
export interface Boundary {
  name: string;
  acreage: number;
  geometry: Area;
  fsaTract?: string;
  fsaZuvu?: string;
}

/** Larger shapes are counties, smaller ones the crumbs of a drawing. */
const [LEAST_ACRES, MOST_ACRES] = [0.1, 50_000];

type Polygons = Position[][][];

const listPolygons = (geometry: Geometry | null): Polygons => {
  if (geometry?.type === "Polygon") return [geometry.coordinates];
  if (geometry?.type === "MultiPolygon") return geometry.coordinates;
  if (geometry?.type === "GeometryCollection") return geometry.geometries.flatMap(listPolygons);
  return [];
};

/** Some programs leave a ring open, and some write heights beside the places. */
const closeRing = (ring: Position[]) => {
  const flat = ring.map(([longitude, latitude]) => [longitude, latitude]);
  return String(flat[0]) === String(flat.at(-1)) ? flat : [...flat, flat[0]];
};

const toArea = (polygons: Polygons): Area | undefined => {
  const closed = polygons.map((rings) => rings.map(closeRing));
  const area: Area =
    closed.length === 1
      ? { type: "Polygon", coordinates: closed[0] }
      : { type: "MultiPolygon", coordinates: closed };
  if (!isShape(area, ["Polygon", "MultiPolygon"])) return undefined;
  return roundGeometry(dropFineCorners(coverOnce(area)));
};

const columns = {
  name: ["name", "fieldname", "fieldnam", "field", "fldname", "fieldlabel", "label", "title"],
  farm: ["farmnumber", "farmnbr", "fsafarm", "farmno"],
  tract: ["tractnumber", "tractnbr", "tractnumb", "fsatract", "tractno", "tract"],
  plot: ["clunumber", "clunbr", "clunumb", "fieldnumber", "fieldnbr", "fieldno"],
};

/** Without a name of its own, a field is called as the Farm Service Agency does, or after its file. */
const describe = (drawn: Drawn, fileName: string) => {
  const { textOf } = readRow(drawn);
  const [fsaTract, plot] = [textOf(columns.tract), textOf(columns.plot)];
  const official = fsaTract && plot && `Tract ${fsaTract} Field ${plot}`;
  return {
    fsaTract,
    fsaZuvu: textOf(columns.farm),
    name: textOf(columns.name) ?? official ?? fileName,
  };
};

const isOnEarth = ([longitude, latitude]: Position) =>
  Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90;

/** The fields that a file shows. Points, paths and crumbs are none. */
export const toBoundaries = (all: readonly Drawn[], fileName: string) => {
  const areas = all.flatMap((drawn) => {
    const polygons = listPolygons(drawn.geometry);
    return polygons.length ? [{ drawn, polygons }] : [];
  });
  if (!areas.length) throw new UnreadableFile("shows no areas, only places or paths.");
  if (!areas.some(({ polygons }) => polygons.flat(2).every(isOnEarth)))
    throw new UnreadableFile("doesn't say how its map was drawn: add its projection file (.prj).");
  const plainName = fileName.replace(/\.\w{1,4}$/, "");
  const boundaries = areas.flatMap(({ drawn, polygons }, index): Boundary[] => {
    const geometry = toArea(polygons);
    const acreage = calculateAcreage(geometry ?? null);
    if (!geometry || acreage < LEAST_ACRES || acreage > MOST_ACRES) return [];
    const numbered = areas.length > 1 ? `${plainName} ${index + 1}` : plainName;
    return [{ ...describe(drawn, numbered), acreage, geometry }];
  });
  return { boundaries, unusable: areas.length - boundaries.length };
};
