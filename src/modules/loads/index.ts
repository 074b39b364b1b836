import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { LoadsPage } from "./LoadsPage";

/** The screen at "#loads". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => App.display(LoadsPage, { screenName: "Load List" }) },
    { createTrailingSlashRoutes: true },
  );
