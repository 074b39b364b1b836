/*
 * Maps the addresses under a prefix to the marketing screens. Handlers get the parts of the
 * address as strings, turn them into numbers where a screen needs them, and then either display a
 * screen, hand over to the contract functions, or forward to another address. Whatever no pattern
 * fits is forwarded to the overview.
 */
import { AppInstance as App, loadScreen } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { SubRoute } from "@/lib/sub-route";
import { BRANTWICK_ZENTHRA } from "./constants";
import { goToContracts, showContract, showScaleTicket } from "./contracts/showContract";
import type { CropView } from "./crop/MarketedCropDetail";
import { ensureValidYear } from "./ensureValidYear";
import { withZipCodeProtection } from "./guards";
import { Dashboard } from "./overview/Dashboard";

/**
 * The dynamic import keeps the crop page out of what this module loads at once. The postal code
 * guard is put on inside the loader, so the page can't be displayed from here without it.
 */
const MarketedCropDetail = loadScreen(async () =>
  withZipCodeProtection((await import("./crop/MarketedCropDetail")).MarketedCropDetail),
);

const showOverview = () => {
  App.display(Dashboard, { screenName: "Marketing" });
  App.setTitle("Marketing");
};

const showCrop = (view: CropView) => (year: string, crop: string) => {
  // Text that is no number becomes NaN and is passed on: the crop page answers it with its notice
  // that the crop doesn't exist.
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
      // The fixed words stand before ":year", a pattern that fits them too.
      advisor: () => App.display(Dashboard, { view: BRANTWICK_ZENTHRA }),
      brantwickzenthra: () => goTo("marketing/advisor"),
      ":year": showOverview,
      ":year/:crop": showCrop("DASHBOARD"),
      ":year/:crop/dashboard": showCrop("DASHBOARD"),
      ":year/:crop/contracts": showCrop("CONTRACTS"),
      ":year/:crop/contracts/:type/new": (year, crop, type) => showContract({ crop, type, year }),
      // A crop's page tells of its cash contracts.
      ":year/:crop/contracts/cash/:contract": (year, crop) =>
        goTo(addressOf.marketedCrop(ensureValidYear(year), crop)),
      ":year/:crop/contracts/:type/:contract/edit": (year, crop, type, contract) =>
        showContract({ contract, crop, type, year }),
      ":year/:crop/contracts/cash/:contract/scale/new": (year, crop, contract) =>
        showScaleTicket({ contract, crop, year }),
      ":year/:crop/contracts/cash/:contract/scale/:ticket": (year, crop, contract, ticket) =>
        showScaleTicket({ contract, crop, ticket, year }),
      ":year/:crop/contracts/*rest": (year, crop) => goToContracts({ crop, year }),
      "*notFound": () => goTo("marketing"),
    },
    { createTrailingSlashRoutes: true },
  );
