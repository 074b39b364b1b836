import { isNil, omitBy } from "lodash-es";
import type { NoteFile } from "@/collection/graphql/notes";
import type { AttachedFile } from "@/components/ra-di/attachments";

/** The files as a note keeps them. Those that it had already keep all that is known of them. */
export const toNoteFiles = (
  files: readonly AttachedFile[],
  known: readonly NoteFile[],
): NoteFile[] =>
  files.flatMap(({ filepickerId, name, s3Id, size }) => {
    if (!filepickerId) return [];
    const former = known.find((file) => file.filepickerId === filepickerId);
    const facts = omitBy({ name, size }, isNil);
    return former ?? { filepickerId, s3Id: s3Id || filepickerId, ...facts };
  });
