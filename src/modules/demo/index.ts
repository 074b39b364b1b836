import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { KitGallery } from "./gallery/KitGallery";

export const init = (prefix: string) =>
  new SubRoute(prefix, {
    "": (query) => App.display(KitGallery, { section: query?.section }),
  });
