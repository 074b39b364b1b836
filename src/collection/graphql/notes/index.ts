export { type NoteDraft, noteRequests, useNoteMutations } from "./hooks/useNoteMutations";
export type { NoteFile } from "./NoteFile";
export { getAllNotes } from "./queries/getAllNotes";
export { getNoteById } from "./queries/getNoteById";
export { NoteSchema } from "./schemas/NoteSchema";
