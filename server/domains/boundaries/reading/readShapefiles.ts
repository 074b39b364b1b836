import readShapefile from "shpjs";
import type { Drawn } from "./Drawn.ts";
import { readArchive } from "./readArchive.ts";
import { UnreadableFile } from "./UnreadableFile.ts";

const viewOf = ({ buffer, byteLength, byteOffset }: Uint8Array) =>
  new DataView(buffer, byteOffset, byteLength);

/** The library takes what is there of a file that was cut off, and counts on whatever a header says. */
const isWhole = (shapes: Uint8Array, table?: Uint8Array) => {
  if (shapes.length < 100 || viewOf(shapes).getInt32(24) * 2 > shapes.length) return false;
  if (!table) return true;
  if (table.length < 32) return false;
  const header = viewOf(table);
  const rows = header.getUint32(4, true) * header.getUint16(10, true);
  return header.getUint16(8, true) + rows <= table.length;
};

export interface Layer {
  /** The path of its shapefile, in small letters. */
  name: string;
  drawn: Drawn[];
}

/** The shapefiles in an archive: all shapes, each with its row of the table beside it. */
export const readShapefiles = (archive: Uint8Array): Promise<Layer[]> => {
  const files = readArchive(archive, [".shp", ".dbf", ".prj", ".cpg"]);
  const names = [...files.keys()].filter((name) => name.endsWith(".shp"));
  if (!names.length) throw new UnreadableFile("holds no shapefile (.shp).");
  const layers = names.map(async (name) => {
    const partOf = (ending: string) => files.get(name.replace(/shp$/, ending));
    const [shp, dbf, prj, cpg] = ["shp", "dbf", "prj", "cpg"].map(partOf);
    if (!shp || !isWhole(shp, dbf))
      throw new UnreadableFile("is damaged: a part of it is missing.");
    const { features } = await readShapefile({ shp, dbf, prj, cpg });
    return { name, drawn: features };
  });
  return Promise.all(layers);
};
