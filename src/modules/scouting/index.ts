import { Placeholder } from "@/components/placeholder";
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { NotesIndexPage } from "./NotesIndexPage";

const showList = () => {
  App.display(NotesIndexPage, { screenName: "Scouting List" });
  App.setTitle("Scouting");
};

const showNote = () => {
  App.display(Placeholder, { name: "Scouting Detail", screenName: "Scouting Detail" });
  App.setTitle("Scouting");
};

/** The screens below "#scouting": the notes of a year, and the editor of one. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showList,
      add: showNote,
      ":id": showNote,
    },
    { createTrailingSlashRoutes: true },
  );
