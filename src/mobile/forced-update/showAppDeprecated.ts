/*
 * Tracks that the prompt is shown, asks in a dialog, tracks the answer and, on a yes, opens the
 * store.
 */
import {
  trackMobileForcedAppUpdatePresentation,
  trackMobileForcedAppUpdateResolution,
} from "@/lib/metrics";
import { phoneAppSettings } from "@/lib/settings";
import { browserOpenUrl, confirmNatively, getPlatform } from "@/mobile";

const openStore = () =>
  browserOpenUrl(
    getPlatform() === "ios" ? phoneAppSettings.appStoreUrl : phoneAppSettings.playStoreUrl,
  );

const askForUpdate = async (title: string) => {
  const wantsUpdate = await confirmNatively({
    title,
    message: "A new version of Graindel Zuvu is available",
    okButtonTitle: "Update",
    cancelButtonTitle: "Dismiss",
  });
  // Tracked before the store opens, so the answer counts even if opening fails.
  trackMobileForcedAppUpdateResolution(wantsUpdate ? "STORE" : "DISMISS");
  if (wantsUpdate) await openStore();
};

/** Tells the user that the phone app is outdated and offers the way to the store. */
export const showAppDeprecated = (title = "App Update Available"): void => {
  trackMobileForcedAppUpdatePresentation("DEPRECATED");
  // The caller gets no promise, so a failed dialog or store call must be caught here or it would
  // be an unhandled rejection.
  askForUpdate(title).catch((error: unknown) => console.warn("No update prompt:", error));
};
