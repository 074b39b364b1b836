import { AppInstance as App } from "@/layout/display";
import { History } from "@/lib/history";
import { SubRoute } from "@/lib/sub-route";
import { ContractsPage } from "./ContractsPage";

/** The screen below "#contracts". */
export const init = (prefix: string) =>
  new SubRoute(prefix, {
    "": (query) => App.display(ContractsPage, { query, screenName: "Contracts Page" }),
    "*notFound": () => History.navigate("contracts", { replace: true, trigger: true }),
  });
