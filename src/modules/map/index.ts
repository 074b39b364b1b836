import { Placeholder } from "@/components/placeholder";
import { AppInstance as App, loadScreen } from "@/layout/display";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";

// The farm's map has no need of the explorer.
const LayersContainer = loadScreen(
  async () => (await import("./explorer/LayersContainer")).LayersContainer,
);

const showMap = () => {
  App.display(Placeholder, { name: "Map", screenName: "Map" });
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
      ":id": showMap,
      ":id/layers": showLayers,
    },
    { createTrailingSlashRoutes: true },
  );
