import { unzipSync } from "fflate";
import { UnreadableFile } from "./UnreadableFile.ts";

/** Counts bytes. The largest farm's files take a tenth. */
const LARGEST = 300_000_000;

/**
 * The files of an archive with one of these endings, by their names in small letters. They only stand in
 * memory, so a name like "../x" leads nowhere.
 */
export const readArchive = (archive: Uint8Array, endings: readonly string[]) => {
  let size = 0;
  const isWanted = ({ name, originalSize }: { name: string; originalSize: number }) => {
    const isOfKind = endings.some((ending) => name.toLowerCase().endsWith(ending));
    // Macs add a shadow of each file.
    if (!isOfKind || name.includes("__MACOSX/")) return false;
    size += originalSize;
    if (size > LARGEST) throw new UnreadableFile("unpacks to more than such files ever take.");
    return true;
  };
  try {
    const files = Object.entries(unzipSync(archive, { filter: isWanted }));
    return new Map(files.map(([name, content]) => [name.toLowerCase(), content]));
  } catch (error) {
    if (error instanceof UnreadableFile) throw error;
    throw new UnreadableFile("is damaged: it can't be unpacked.");
  }
};
