import { AppInstance as App, loadScreen } from "@/layout/display";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";

// Each screen loads its own map alone.
const FieldMap = loadScreen(async () => (await import("./farm/FieldMap")).FieldMap);
const LayersContainer = loadScreen(
  async () => (await import("./explorer/LayersContainer")).LayersContainer,
);

const showMap = () => {
  App.display(FieldMap, { screenName: "Map" });
};

const showField = (id: string) => {
  App.display(FieldMap, { id: Number(id), screenName: "Map" });
  App.setTitle("View Field");
};

const showLayers = (id: string, defaultLayer?: QueryParams) => {
  // Another field takes the place of the one that is shown: the map and what was chosen stay.
  App.display(LayersContainer, {
    defaultLayer,
    id: Number(id),
    key: "layers",
    screenName: "Explorer",
  });
};

/** The screens below "#map": the whole farm, and the layers of one field. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showMap,
      ":id": showField,
      ":id/layers": showLayers,
    },
    { createTrailingSlashRoutes: true },
  );
