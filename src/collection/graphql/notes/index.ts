export type { NoteFile } from "./NoteFile";
export { deleteNote, type NoteDraft, noteRequests, useNoteMutations } from "./noteRequests";
export { getAllNotes } from "./queries/getAllNotes";
export { getNoteById } from "./queries/getNoteById";
export { NoteSchema } from "./schemas/NoteSchema";
