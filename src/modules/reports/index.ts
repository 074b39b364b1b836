/*
 * Routes the report screens under a given prefix. The list is imported with this module, the page
 * of one report through a dynamic import, with the matched `:report` segment as its id.
 */
import { AppInstance as App, loadScreen } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { ReportListPage } from "./ReportListPage";

const ReportPage = loadScreen(async () => (await import("./ReportPage")).ReportPage);

/** The screens below "#reports": all reports, and one of them. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => App.display(ReportListPage, { screenName: "Reports" }),
      ":report": (id) => App.display(ReportPage, { id, screenName: "Report" }),
    },
    { createTrailingSlashRoutes: true },
  );
