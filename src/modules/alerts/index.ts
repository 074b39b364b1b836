/*
 * Builds the module's routes under the given prefix; the bare prefix displays the alerts page.
 */
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { Dashboard } from "./Dashboard";

export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => App.display(Dashboard, { screenName: "Alerts" }) },
    { createTrailingSlashRoutes: true },
  );
