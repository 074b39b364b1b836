import { AppInstance as App } from "@/layout/display";
import { History } from "@/lib/history";
import { SubRoute } from "@/lib/sub-route";
import { LocalPricesIndex, type PricesView } from "./LocalPricesIndex";

const show = (view: PricesView) =>
  App.display(LocalPricesIndex, {
    ...view,
    screenName: view.view === "LOCAL" ? "Local Prices" : "Market Prices",
  });

const showFutures = () => show({ view: "FUTURES" });

/** An address that has no screen leads to the quotes, and "Back" past it. */
const leadToFutures = () => History.navigate("prices", { replace: true, trigger: true });

/** The screens below "#prices": the quotes of the exchanges, and the bids around the farm. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": showFutures,
      futures: showFutures,
      "futures/contract/:symbol": (symbol) => show({ view: "FUTURES_CONTRACT", symbol }),
      local: () => show({ view: "LOCAL" }),
      "local/buyers/:id": (id) => show({ view: "LOCAL", buyerId: Number(id) }),
      "*notFound": leadToFutures,
    },
    { createTrailingSlashRoutes: true },
  );
