import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { Index } from "./developer/Index";
import { KitGallery } from "./gallery/KitGallery";

/** The makers' own screens: the developer page, and below "kit" the gallery of the UI kit. */
export const init = (prefix: string) =>
  new SubRoute(prefix, {
    "": (query) => App.display(Index, { tab: query?.tab }),
    kit: (query) => App.display(KitGallery, { section: query?.section }),
  });
