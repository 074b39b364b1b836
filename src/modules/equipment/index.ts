/*
 * Maps the addresses of the equipment screens to their pages. The two machine routes share one
 * handler maker and differ only in the type they pass on.
 */
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { DetailPage } from "./DetailPage";
import { IndexPage } from "./IndexPage";

/**
 * Takes the type first and returns the route's handler. The id arrives as text, so "12" becomes 12
 * for the page.
 */
const showMachine = (type: "implement" | "tractor") => (id: string) =>
  App.display(DetailPage, { id: Number(id), type, screenName: "Equipment Detail" });

/** The screens below "#equipment": all machines, and one of them. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => App.display(IndexPage, { screenName: "Equipment" }),
      "implement/:id": showMachine("implement"),
      "tractor/:id": showMachine("tractor"),
    },
    { createTrailingSlashRoutes: true },
  );
