/*
 * Maps the addresses below the given prefix to screens. The detail screen is loaded on demand,
 * while the list page is imported directly.
 */
import { AppInstance as App, loadScreen } from "@/layout/display";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";
import { ActivityIndexPage } from "./list/ActivityIndexPage";

const ActivityDetail = loadScreen(
  async () => (await import("./detail/ActivityDetail")).ActivityDetail,
);

/**
 * The query is passed on to the page, whose filters can be read from it.
 */
const showList = (params: QueryParams = {}) => {
  App.display(ActivityIndexPage, { params });
  App.setTitle("Activities");
};

/**
 * The id arrives as text and is turned into a number. An action other than "edit" is dropped, so
 * the address can't bring in an unexpected one.
 */
const showActivity = (id: string, { action }: QueryParams = {}) => {
  App.display(ActivityDetail, {
    action: action === "edit" ? action : undefined,
    activityId: Number(id),
  });
  App.setTitle("Activity Detail");
};

/** The screens below "#activity": the list, and one activity. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showList,
      // An older address of the list.
      log: () => History.navigate("activity", { replace: true, trigger: true }),
      ":id": showActivity,
    },
    { createTrailingSlashRoutes: true },
  );
