import { AppInstance as App, loadScreen } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { LandCosts } from "./list/LandCosts";

// Forms are heavy.
const AgreementDetailPage = loadScreen(
  async () => (await import("./form/AgreementDetailPage")).AgreementDetailPage,
);

/** The screens below "#land_costs": all agreements about land, and one of them. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => App.display(LandCosts, { screenName: "Land Costs" }),
      add: () => App.display(AgreementDetailPage, { screenName: "Add agreement" }),
      ":id": (agreementId) =>
        App.display(AgreementDetailPage, { agreementId, screenName: "Edit Land Cost" }),
    },
    { createTrailingSlashRoutes: true },
  );
