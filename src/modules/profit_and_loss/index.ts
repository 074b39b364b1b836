import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { ProfitAndLossPage } from "./ProfitAndLossPage";

/** The screen below "#profit_and_loss". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => App.display(ProfitAndLossPage, { screenName: "Profit & Loss" }) },
    { createTrailingSlashRoutes: true },
  );
