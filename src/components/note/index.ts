export { getNoteYear } from "./getNoteYear";
export { NoteCard } from "./NoteCard";
export { NoteGrid } from "./NoteGrid";
export { NotePlace } from "./NotePlace";
export { useIconPath } from "./useIconPath";
