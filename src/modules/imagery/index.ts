import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { Dashboard } from "./Dashboard";

/** The screen "#imagery". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => App.display(Dashboard, { screenName: "Satellite Imagery" }) },
    { createTrailingSlashRoutes: true },
  );
