import { Placeholder } from "@/components/placeholder";
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";

const showMap = () => {
  App.display(Placeholder, { name: "Map", screenName: "Map" });
};

const showLayers = () => {
  App.display(Placeholder, { name: "Explorer", screenName: "Explorer" });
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
