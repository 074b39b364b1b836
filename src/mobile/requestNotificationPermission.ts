import { isFullWeb } from "./isFullWeb";
import { callMakersPlugin } from "./makersPlugin";
import { oneSignalOptIn } from "./mobileNotifications";

/** Asks the person to allow push notifications. */
export const requestNotificationPermission = async (): Promise<void> => {
  if (await isFullWeb()) oneSignalOptIn();
  else void callMakersPlugin("requestNotificationPermission");
};
