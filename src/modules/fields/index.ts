import { AppInstance as App, loadScreen } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";
import { FieldIndex } from "./list/FieldIndex";

// The list is the landing page; the others load when they are opened.
const FieldAdd = loadScreen(async () => (await import("./add/FieldAdd")).FieldAdd);
const FieldAspect = loadScreen(
  async () => (await import("./detail/aspect/FieldAspect")).FieldAspect,
);
const FieldDetail = loadScreen(async () => (await import("./detail/FieldDetail")).FieldDetail);
const Survey = loadScreen(async () => (await import("./survey/Survey")).Survey);

const showList = (urlParams: QueryParams = {}) => {
  App.display(FieldIndex, { urlParams, screenName: "Field List" });
  App.setTitle("Fields");
};

const showFieldAdd = () => {
  App.display(FieldAdd);
  App.setTitle("Add Field");
};

const showFieldEdit = (id: string) => {
  App.display(FieldAdd, { id: Number(id) });
  App.setTitle("Edit Field");
};

const showSurvey = () => {
  App.display(Survey);
  App.setTitle("Survey");
};

/** These pages know no query. The one of an older link goes, so that the address names the page alone. */
const showAspect = (id: string, aspect: string, query?: QueryParams) => {
  if (query) History.navigate(addressOf.fieldAspect(id, aspect), { replace: true });
  App.display(FieldAspect, { aspect, fieldId: Number(id) });
};

/** The screens below "#fields". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showList,
      add: showFieldAdd,
      survey: showSurvey,
      ":id": (id) => App.display(FieldDetail, { id: Number(id), screenName: "Field Detail" }),
      ":id/edit": showFieldEdit,
      ":id/:aspect": showAspect,
    },
    { createTrailingSlashRoutes: true },
  );
