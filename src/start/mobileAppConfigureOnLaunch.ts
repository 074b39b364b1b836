import { readAddress } from "@/lib/readAddress";
import { hideSplashScreen, isFullWeb, onAppUrlOpen, oneSignalConfigure } from "@/mobile";

/**
 * Inside newer phone apps starts push notifications, takes the splash screen away and hands each
 * link that opens the app to `openLink`. One step's failure doesn't stop the others.
 */
export const mobileAppConfigureOnLaunch = async (openLink: (url: URL) => void): Promise<void> => {
  if (!(await isFullWeb())) return;

  const openAddress = (address: string) => {
    const url = readAddress(address);
    if (url) openLink(url);
  };
  const steps = [
    async () => oneSignalConfigure(),
    hideSplashScreen,
    () => onAppUrlOpen(openAddress),
  ];
  for (const result of await Promise.allSettled(steps.map((step) => step()))) {
    if (result.status === "rejected")
      console.warn("Part of the app's launch failed:", result.reason);
  }
};
