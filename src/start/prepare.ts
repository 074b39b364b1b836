/*
 * Does the work at the start that belongs to no single screen, before routing begins. The phone
 * app's launch and the fetching ahead are not awaited, so they hold up nothing and their failures
 * end as warnings.
 */
import { fileClient } from "@/components/ra-di";
import { startMonitoring } from "@/lib/monitoring";
import { fetchAhead } from "@/lib/scripts";
import { settings } from "@/lib/settings";
import { mobilePatchEventListeners } from "@/mobile";
import { mobileAppConfigureOnLaunch } from "./mobileAppConfigureOnLaunch";

/**
 * closest also looks at the ancestors, so a click on an icon inside a marked link counts.
 */
const printOnClick = ({ target }: Event) => {
  if (target instanceof Element && target.closest(".print")) window.print();
};

/** Sets up what every screen relies on. Links that open the phone app go to `openLink`. */
export const prepare = (openLink: (url: URL) => void): void => {
  mobilePatchEventListeners();
  mobileAppConfigureOnLaunch(openLink).catch((error: unknown) =>
    console.warn("The phone app's launch failed:", error),
  );
  fileClient.init(settings.filePickerKey);
  document.addEventListener("click", printOnClick);
  startMonitoring();
  fetchAhead().catch((error: unknown) =>
    console.warn("The other screens were not fetched ahead:", error),
  );
};
