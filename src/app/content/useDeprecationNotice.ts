import { useEffect } from "react";
import { showAppDeprecated, useMobileForcedAppUpdate } from "@/mobile/forced-update";

let hasShownNotice = false;

/** Tells the user of a phone app that is too old, once in the life of the page. */
export const useDeprecationNotice = (): void => {
  const appIsDeprecated = useMobileForcedAppUpdate().state?.appIsDeprecated;

  useEffect(() => {
    if (!appIsDeprecated || hasShownNotice) return;
    hasShownNotice = true;
    showAppDeprecated();
  }, [appIsDeprecated]);
};
