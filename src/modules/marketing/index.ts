import { isValidYear } from "@/hooks/cropYear";
import { AppInstance as App, loadScreen } from "@/layout/display";
import { History } from "@/lib/history";
import { SubRoute } from "@/lib/sub-route";
import { BRANTWICK_ZENTHRA } from "./constants";
import type { CropView } from "./crop/MarketedCropDetail";
import { withZipCodeProtection } from "./guards";
import { Dashboard } from "./overview/Dashboard";

const MarketedCropDetail = loadScreen(async () =>
  withZipCodeProtection((await import("./crop/MarketedCropDetail")).MarketedCropDetail),
);

/** What is no crop year counts as this one. */
const ensureValidYear = (text: string): number => {
  const year = Number.parseInt(text, 10);
  return isValidYear(year) ? year : new Date().getFullYear();
};

const showOverview = () => {
  App.display(Dashboard, { screenName: "Marketing" });
  App.setTitle("Marketing");
};

const showCrop = (view: CropView) => (year: string, crop: string) => {
  const marketedCropId = Number.parseInt(crop, 10);
  const address = { marketedCropId, view, year: ensureValidYear(year) };
  App.display(MarketedCropDetail, { ...address, screenName: "Marketing" });
  App.setTitle("Marketing");
};

const goTo = (address: string) => History.navigate(address, { replace: true, trigger: true });

/** The screens below "#marketing". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showOverview,
      advisor: () => App.display(Dashboard, { view: BRANTWICK_ZENTHRA }),
      brantwickzenthra: () => goTo("marketing/advisor"),
      ":year": showOverview,
      ":year/:crop": showCrop("DASHBOARD"),
      ":year/:crop/dashboard": showCrop("DASHBOARD"),
      ":year/:crop/contracts": showCrop("CONTRACTS"),
      ":year/:crop/contracts/*rest": (year, crop) =>
        goTo(`marketing/${ensureValidYear(year)}/${crop}/contracts`),
      "*notFound": () => goTo("marketing"),
    },
    { createTrailingSlashRoutes: true },
  );
