import type { NotifiedUser } from "./getNotificationTags";
import { isFullWeb } from "./isFullWeb";
import { isNative } from "./isNative";
import { oneSignalLogIn } from "./mobileNotifications";

/** Signs the device in to push notifications for this person. */
export const mobileNotificationLogIn = async (currentUser: NotifiedUser): Promise<void> => {
  if (!isNative()) throw new Error("Not implemented on web");
  if (!(await isFullWeb())) throw new Error("Not implemented in this mobile version");
  oneSignalLogIn(currentUser);
};
