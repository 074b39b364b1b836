export { BasicNote } from "./fragments/BasicNote";
export { type NoteDraft, useNoteMutations } from "./hooks/useNoteMutations";
export { createNote } from "./mutations/createNote";
export { deleteNote } from "./mutations/deleteNote";
export { updateNote } from "./mutations/updateNote";
export type { NoteFile } from "./NoteFile";
export { getAllNotes } from "./queries/getAllNotes";
export { getNoteById } from "./queries/getNoteById";
export { NoteSchema } from "./schemas/NoteSchema";
