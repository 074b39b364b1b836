/*
 * Maps the scouting addresses to screens: the empty path to the list, add to a blank editor, and
 * an id to the editor of that note.
 */
import { AppInstance as App, loadScreen } from "@/layout/display";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";
import { NotesIndexPage } from "./NotesIndexPage";

/**
 * Imported dynamically, so the editor's code can load apart from the list's.
 */
const NoteContainer = loadScreen(
  async () => (await import("./editor/NoteContainer")).NoteContainer,
);

const showList = () => {
  App.display(NotesIndexPage, { screenName: "Scouting List" });
  App.setTitle("Scouting");
};

const showNewNote = ({ field_id: given }: QueryParams = {}) => {
  // Accepts digits only: "12" becomes 12, while "12a" or a missing value leaves the note without a
  // field.
  const fieldId = /^\d+$/.test(String(given)) ? Number(given) : undefined;
  App.display(NoteContainer, { fieldId, screenName: "Scouting Detail" });
  App.setTitle("Add Scouting");
};

const showNote = (id: string) => {
  App.display(NoteContainer, { noteId: Number(id), screenName: "Scouting Detail" });
  App.setTitle("Scouting");
};

/** The screens below "#scouting": the notes of a year, and the editor of one. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showList,
      add: showNewNote,
      ":id": showNote,
    },
    { createTrailingSlashRoutes: true },
  );
