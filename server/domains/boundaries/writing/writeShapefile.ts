import { write } from "@mapbox/shp-write";
import { strToU8, zipSync } from "fflate";
import type { Position } from "geojson";
import type { Area } from "@/lib/map/geometry/overlay";
import { isClockwise } from "@/lib/map/geometry/rings";

export interface Outline {
  geometry: Area;
  /** A column may have ten letters. */
  row: Record<string, string | number>;
}

export interface Shapefile {
  name: string;
  outlines: readonly Outline[];
}

/** The format tells a hole from an outline by the way that it runs. */
const wind = (ring: Position[], index: number) =>
  isClockwise(ring) === (index === 0) ? ring : [...ring].reverse();

const toPolygons = ({ geometry }: Outline) => {
  const polygons = geometry.type === "Polygon" ? [geometry.coordinates] : geometry.coordinates;
  return polygons.map((rings) => rings.map(wind));
};

/** The library writes a byte for each letter, so it gets the letters of the text's bytes. */
const toBytes = (text: string) => {
  const bytes = Buffer.from(text);
  // Whole letters only: a column holds 254 bytes.
  let end = Math.min(bytes.length, 254);
  while (end < bytes.length && (bytes[end] & 0xc0) === 0x80) end--;
  return bytes.toString("latin1", 0, end);
};

const toRow = ({ row }: Outline) =>
  Object.fromEntries(
    Object.entries(row).map(([column, value]) => [
      column,
      typeof value === "string" ? toBytes(value) : value,
    ]),
  );

const projection =
  'GEOGCS["GCS_WGS_1984",DATUM["D_WGS_1984",SPHEROID["WGS_1984",6378137,298.257223563]],PRIMEM["Greenwich",0],UNIT["Degree",0.017453292519943295]]';

/** A zipped shapefile of that name. */
export const writeShapefile = ({ name, outlines }: Shapefile): Uint8Array => {
  if (!outlines.length) {
    return zipSync({ "nothing drawn yet.txt": strToU8("None of your fields has a boundary yet.") });
  }
  const files: Record<string, Uint8Array> = {
    [`${name}.cpg`]: strToU8("UTF-8"),
    [`${name}.prj`]: strToU8(projection),
  };
  write(outlines.map(toRow), "POLYGON", outlines.map(toPolygons), (_, parts) => {
    for (const part of ["shp", "shx", "dbf"] as const) {
      files[`${name}.${part}`] = new Uint8Array(parts[part].buffer);
    }
  });
  return zipSync(files);
};
