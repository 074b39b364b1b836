import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { BinDetailWrapper } from "./bin/BinDetailWrapper";
import { InventoryWrapper } from "./list/InventoryWrapper";

/** The screens below "#inventory": all bins, and one of them. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => App.display(InventoryWrapper, { screenName: "Storage" }),
      "bin/:id": (id) =>
        App.display(BinDetailWrapper, { binId: Number(id), screenName: "Bin Detail" }),
    },
    { createTrailingSlashRoutes: true },
  );
