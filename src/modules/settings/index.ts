import { AppInstance as App } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { SubRoute } from "@/lib/sub-route";
import { SettingsPage } from "./SettingsPage";
import { isTabId, type TabId, tabs } from "./tabs";

const showTab = (activeRoute: TabId, subroute?: string) => {
  App.display(SettingsPage, { activeRoute, screenName: "Settings", subroute });
  App.setTitle(tabs[activeRoute].title);
};

/** For addresses that once led to the tab, and for those that lead nowhere. */
const moveTo = (tab: TabId, subroute?: string) => () => {
  History.navigate(addressOf.settings(tab), { replace: true });
  showTab(tab, subroute);
};
const goToAccount = moveTo("personal");

/** The screens below "#settings". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      data_integrations: moveTo("connections"),
      "import/yield": moveTo("data", "yieldData"),
      integrations: moveTo("connections"),
      // The mails of older alerts lead here, to those who want no more of them.
      notifications: moveTo("alerts"),
      ":page(/*sub)": (page, sub) =>
        isTabId(page) ? showTab(page, sub || undefined) : goToAccount(),
      "": goToAccount,
    },
    { createTrailingSlashRoutes: true },
  );
