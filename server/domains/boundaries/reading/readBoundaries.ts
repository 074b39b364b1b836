import uniqBy from "lodash-es/uniqBy.js";
import { formatCount } from "@/lib/format/formatCount";
import type { Area } from "@/lib/map/geometry/overlay";
import { createLandBook } from "../createLandBook.ts";
import { readKml } from "./readKml.ts";
import { readShapefiles } from "./readShapefiles.ts";
import { type Boundary, toBoundaries } from "./toBoundaries.ts";
import { UnreadableFile } from "./UnreadableFile.ts";

export interface UploadedBoundaries {
  name: string;
  content: Uint8Array;
  /** The land that the farm has already. */
  land: readonly Area[];
}

export type FoundBoundaries =
  /** Goes on after the file's name. */
  { problem: string } | { known: number; newFields: Boundary[]; unusable: number };

const isArchive = (content: Uint8Array) => content[0] === 0x50 && content[1] === 0x4b;
const isMarkup = (content: Uint8Array) =>
  new TextDecoder().decode(content.subarray(0, 100)).trimStart().startsWith("<");

const read = async (content: Uint8Array) => {
  if (isArchive(content)) return (await readShapefiles(content)).flatMap(({ drawn }) => drawn);
  if (isMarkup(content)) return readKml(content);
  throw new UnreadableFile("is neither a zip file nor a KML file.");
};

/** Files of whole counties show tens of thousands. */
const MOST_FIELDS = 3000;

/** The fields of an uploaded file that the farm doesn't have yet, or why there is nothing to read. */
export const readBoundaries = async ({
  content,
  land,
  name,
}: UploadedBoundaries): Promise<FoundBoundaries> => {
  try {
    const { boundaries, unusable } = toBoundaries(await read(content), name);
    // Some files hold the same layer twice.
    const different = uniqBy(boundaries, ({ geometry }) => JSON.stringify(geometry));
    const book = createLandBook(land);
    const newFields = different.filter(({ geometry }) => !book.holds(geometry));
    if (newFields.length > MOST_FIELDS) {
      throw new UnreadableFile(
        `shows ${formatCount(newFields.length, "new field")}. Leave out what isn't your land: ${formatCount(MOST_FIELDS, "field")} can come in at once.`,
      );
    }
    return { known: different.length - newFields.length, newFields, unusable };
  } catch (error) {
    if (error instanceof UnreadableFile) return { problem: error.message };
    console.error(error);
    return { problem: "is damaged or of another kind: it can't be read." };
  }
};
